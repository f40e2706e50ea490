/*
 * Shows a common event as a window with one page for each module, leaving the making of a page and
 * its badge key to the module's HDSection.
 */
namespace Game.Events;

/// <summary>A common event, composed of the pages of its modules.</summary>
public class HDCommonWindow : EventWindow
{
    public HDCommonWindow(HDData hdData, string? tab = null) : base(hdData, tab)
    {
        this.hdData = hdData;
        // The paid page brings its own package, which is added only if the event's appearance
        // doesn't already name it.
        if (hdData.activeModule.Contains(HDModule.Paid) && hdData.appearance.packageName != HDPaidSection.Package)
            AddPackages(HDPaidSection.Package);
        if (hdData.activeModule.Contains(HDModule.Dice))
            AddPackages(HDDiceSection.Package);
    }

    public HDData hdData { get; }

    /// <summary>False while a page has locked the window for an animation.</summary>
    public override bool CanAppQuit => Touchable;

    protected override string? Rules => hdData.config.Rules;

    protected override string PointText => LocalizedUtils.Format("当前{0}(累计{1})", hdData.hdPoint, hdData.totalHdPoint);

    protected override void OnInit()
    {
        base.OnInit();
        var countsOnlyPurchases = hdData.activeModule.All(static module => module is HDModule.Paid or HDModule.BWHD2);
        // The label is only ever hidden here: if the base class has hidden it, it stays so. An
        // empty module list also counts as purchases only.
        viewNode.bannerNode.pointLabel.Visible &= !countsOnlyPurchases;
        educationData.clickHDWindow(hdData);
    }

    protected override EventPage? MakePage(string module)
    {
        // A known module without current content gives no page and no error; only an unknown name
        // is logged.
        if (HDSection.Of(module) is { } section)
            return hdData.currData == null ? null : section.MakePage(hdData);

        Log.Error($"不存在的hdModule:{module}");
        return null;
    }

    /// <summary>
    /// Unlike MakePage, this needs both a known module and current content.
    /// </summary>
    protected override string BadgeOf(string module) => HDSection.Of(module)!.TabKey(hdData.currData!);
}
