namespace StoreUI;

/// <summary>
/// A pack of gems. While its purchases are doubled, it shows the doubled amount and the usual one struck out. A tap anywhere on it buys.
/// </summary>
public sealed partial class StoreItemNode9 : BaseStoreItemNode
{
    /// <summary>The count of doubled purchases begins anew each month, so it says nothing of a pack that is sold as rarely.</summary>
    private const int FourWeeks = 28 * IC.OneDay;

    protected override void registerItemEvent()
    {
        base.registerItemEvent();
        Scope.Listen(itemData, it => it.resetDoubleRewardEvent += _ =>
        {
            reloadReward();
            reloadCooldownLabel();
        });
    }

    protected override void registClickEvent() => Clicked.Add(onClickAction);

    protected override void reloadReward()
    {
        var plain = itemData.reward[0];
        ShowReward(itemData.isDoubleReward ? plain * 2 : plain);
        showCapDesc.SelectedIndex = itemData.isDoubleReward ? 1 : 0;
        capDescLabel.Text = ObjectConvert.toMPLString(plain.count);
    }

    protected override string? LimitText(StoreItemLimitData limit) =>
        string.Join('\n', new[] { DoubleText(), base.LimitText(limit) }.OfType<string>()) is { Length: > 0 } lines ? lines : null;

    private string? DoubleText() => itemData switch
    {
        { isDoubleReward: false } => null,
        { cost.limit.config.cooldown: >= FourWeeks } => LocalizedUtils.StringForKey("[color=#ff7c00]购买双倍宝石！[/color]"),
        { curDoubleRewardCount: 0 } => LocalizedUtils.Format("[color=#ff7c00]前{0}次[/color]购买双倍宝石！", itemData.doubleRewardCount),
        _ => LocalizedUtils.Format(
            "[color=#ff7c00]前[/color]{0}[color=#ff7c00]/{1}次[/color]购买双倍宝石！",
            itemData.curDoubleRewardCount, itemData.doubleRewardCount),
    };
}
