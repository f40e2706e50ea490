namespace CommonUI;

/// <summary>An amount that appears where something was collected or spent, rises and fades.</summary>
public partial class IncomeCountNode
{
    private const float Beat = 0.1f, Interval = 0.5f, RiseTime = 1.2f, Rise = 200;

    public bool isAdd { get; set; }

    /// <param name="index">Its index among those that start together.</param>
    public TweenSequence Reload(ObjectKeyCount product, int index, float scale)
    {
        status.SelectedPage = isAdd ? "add" : "cost";
        oreIcon.Url = ObjectDataHandler.Instance.GetObjectConfig(product.Key)?.Url ?? "";
        countLabel.Text = (isAdd ? "+" : "-") + ObjectConvert.toMPString(product.Count);
        (Alpha, Visible) = (1, false);
        return UIAction.createSequence(this)
            .Wait(Beat + index * Interval)
            .Call(() => Visible = true)
            .Append(UITweenConvert.scaleTo(this, new Vector2(1.1f * scale), Beat))
            .Append(UITweenConvert.scaleTo(this, new Vector2(scale), Beat))
            .Append(UITweenConvert.moveYTo(this, Y - Rise, RiseTime))
            .Join(UITweenConvert.fadeTo(this, 0, RiseTime).WithEase(Ease.InExpo));
    }
}
