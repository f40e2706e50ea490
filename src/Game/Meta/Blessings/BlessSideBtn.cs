/*
 * Choose picks the first active blessing in list order and runs again when one is added or the
 * shown one starts or ends. The next active blessing then takes its place, or the button hides.
 * ShowTime alone handles the updates in between.
 */
namespace EducationUI;

/// <summary>Shows the first active blessing with its remaining time and its effect.</summary>
public partial class BlessSideBtn : SideButton
{
    public BlessData? blessData { get; private set; }

    protected override bool isOpen => blessData != null;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.Listen(educationData, it => it.addBlessAction += (_, _) => Choose());
        Choose();
    }

    protected override void onClickAction()
    {
        if (blessData != null)
            PopupManager.Instance.ShowWindow(new ItemInfoWindow(new SimpleRewardConfig(SimpleRewardType.Bless, blessData.id, 1)));
    }

    private void Choose()
    {
        blessData = educationData.blessDataRoot?.dataList.Find(static bless => bless.active);
        // Replaces the listeners of the blessing shown before, which would otherwise go on
        // updating this button.
        Scope.Fresh("blessing").Listen(blessData, it =>
        {
            it.blessActiveChangeEvent += Choose;
            it.blessEffectUpdateEvent += ShowTime;
        });
        if (blessData != null)
        {
            Text = blessData.name;
            weaponType.SelectedPage = $"{blessData.config.weaponType}";
            ratePage.SelectedIndex = blessData.config.IsStrong ? 1 : 0;
        }

        ShowTime();
        reloadVisible();
    }

    /// <summary>
    /// An ended blessing stays active until the next time check, so the remaining time can be below
    /// 0; it then shows as 0, as it does without a blessing.
    /// </summary>
    private void ShowTime() => timeLabel.Text = DateTimeFormatter.ClockMinute.GetFormatString(Math.Max(0, blessData?.remainTime ?? 0));
}
