namespace StoreUI;

/// <summary>The shelf of gems, which tells when first purchases give double again.</summary>
// TODO: live events - while hdData8 is open and events are unlocked, a viewBtn with its "剩余{0}" opens HDCommonWindow at "bwhd2"
public sealed partial class StoreGemModuleNode : BaseStoreModuleNode
{
    protected override UIList Cards => list;

    protected override void reloadTimeLabel() => remainTimeLabel.Text = LocalizedUtils.Format(
        "每月前3次[color=#ff8800]购买双倍宝石优惠[/color]即将在[color=#ff8800]{0}[/color]后重置次数",
        DateTimeFormatter.Default1Unit.GetFormatString(moduleData.remainTime));
}
