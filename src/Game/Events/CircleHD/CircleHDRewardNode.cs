namespace CircleHDUI;

/// <summary>A place on a circle: a coin that lies face down, the circle's arrow, or what lay under the coin.</summary>
public sealed partial class CircleHDRewardNode
{
    private const float EffectScale = 0.7f;

    public CircleHDRewardData? rewardData { get; private set; }

    public void reload(CircleHDData hdData, CircleHDRewardData rewardData, int circle)
    {
        anim.Stop();
        this.rewardData = rewardData;
        icon.Scale = Vector2.One;
        isSelected.SelectedIndex = 0;
        if (rewardData.status != CircleHDRewardStatus.None)
            itemNode.reload(rewardData.Given);
        status.SelectedPage = rewardData switch
        {
            { IsArrow: true } when circle < hdData.curCircle || hdData.IsFinished => "none", // the player has passed the arrow
            { IsArrow: true } => circle == hdData.curMap.maxCircle ? "goldGift" : "arrow",
            { IsGiven: true } => "itemGet",
            { status: CircleHDRewardStatus.Viewed } => "item",
            _ => circle switch { 1 => "redBag", 2 => "goldBag", _ => "redGift" },
        };
    }

    /// <summary>Empties the place: the current board has nothing there.</summary>
    public void Clear() => (rewardData, status.SelectedIndex) = (null, 0);

    /// <summary>Turns the coin over.</summary>
    public void playAnim()
    {
        anim.SetHook("start", () =>
        {
            UIEffect.Play("eft_ui_20", this, Size / 2, EffectScale);
            icon.Scale = Vector2.One;
            if (rewardData is not { IsArrow: false } coin)
                return;

            itemNode.reload(coin.Given);
            status.SelectedPage = "item";
        });
        anim.Play();
    }
}
