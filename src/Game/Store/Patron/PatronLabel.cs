namespace CommonUI;

/// <summary>Reminds the player how long a card still runs.</summary>
public partial class PatronLabel
{
    /// <param name="isOnSale">He can buy more days of it already.</param>
    public void reload(PatronData patronData, bool isOnSale)
    {
        btn.Visible = isOnSale;
        iconLoader.Url = patronData.Icon;
        Text = LocalizedUtils.Format(
            "你的{0}还剩余[color=#FFB000]{1}[/color]", patronData.name,
            DateTimeFormatter.Default1Unit.GetFormatString(patronData.remainTime));
    }
}
