namespace CommonUI;

/// <summary>The remaining time of a card.</summary>
public partial class PatronLabel
{
    /// <param name="isOnSale">Whether the player can already buy more days.</param>
    public void reload(PatronData patronData, bool isOnSale)
    {
        btn.Visible = isOnSale;
        iconLoader.Url = patronData.Icon;
        Text = LocalizedUtils.Format(
            "你的{0}还剩余[color=#FFB000]{1}[/color]", patronData.name,
            DateTimeFormatter.Default1Unit.GetFormatString(patronData.remainTime));
    }
}
