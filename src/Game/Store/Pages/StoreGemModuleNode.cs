/*
 * Gives the gem shelf a second layout with an event button, used while hdData8 is open and events
 * are unlocked. RunningEvent is evaluated anew at each use. Changes of the event or of the unlock
 * system lead to reloadView, which picks the layout before the base class fills and measures the
 * list.
 */
using EducationUI;

namespace StoreUI;

/// <summary>The shelf of gems. It shows when first purchases are doubled again, and a button to the event that adds extras.</summary>
public sealed partial class StoreGemModuleNode : BaseStoreModuleNode
{
    private const float Gap = 16;

    protected override UIList Cards => list;

    private HDData? RunningEvent => educationData is { AreEventsUnlocked: true, hdData8: { isOpen: true } data } ? data : null;

    public override void reload(EducationNode educationNode, StoreModuleData moduleData)
    {
        base.reload(educationNode, moduleData);
        Scope.On(viewBtn.Clicked, () => educationNode.OpenEvent(educationData.hdData8!, HDModule.BWHD2));
        Scope.Listen(educationData.hdData8?.openData, it => it.changeOpenAction += _ => reloadView());
        Scope.Listen(educationData.hdUnlockSystemData, it => it.unlockSystemAction += _ => reloadView());
    }

    protected override void reloadView()
    {
        page.SelectedPage = RunningEvent == null ? "normal" : "bwhd";
        // Must precede base.reloadView, which computes the height from list.Y. With bwhdNode at
        // 100 and 80 high, the list starts at 100 without the event and at 196 with it.
        list.Y = bwhdNode.Y + (RunningEvent == null ? 0 : bwhdNode.Height + Gap);
        base.reloadView();
    }

    protected override void reloadTimeLabel()
    {
        remainTimeLabel.Text = LocalizedUtils.Format(
            "每月前3次[color=#ff8800]购买双倍宝石优惠[/color]即将在[color=#ff8800]{0}[/color]后重置次数",
            DateTimeFormatter.Default1Unit.GetFormatString(moduleData.remainTime));
        if (RunningEvent?.openData is { } run)
            bwhdNode.timeLabel.Text = LocalizedUtils.Format("剩余{0}", DateTimeFormatter.Default2Unit.GetFormatString(run.remainTime));
    }
}
