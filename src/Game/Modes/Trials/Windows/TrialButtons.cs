/*
 * Keeps two trial buttons in step with their data: one compares a run's cost with the energy held,
 * the other shows whether a level is locked, passed or new. Each reload renews the Scope before it
 * listens again, so that a button given other data does not keep reacting to the former.
 */
namespace TrialUI;

/// <summary>The button that starts a run, with its cost.</summary>
public partial class TrialEnterBtn1
{
    private TrialDataRoot? trialDataRoot;

    /// <summary>Whether the chosen level is unlocked.</summary>
    public bool canStart
    {
        get => locked.SelectedIndex == 0;
        set => locked.SelectedIndex = value ? 0 : 1;
    }

    /// <summary>
    /// The initial 1 goes straight into the field without running the setter, so the label is
    /// written only at the first assignment.
    /// </summary>
    public int cost
    {
        get;
        set
        {
            field = value;
            countLabel.Text = ObjectConvert.toMPString(value);
            reloadResourceEnough();
        }
    } = 1;

    public void reload(TrialDataRoot trialDataRoot)
    {
        Scope.Renew();
        this.trialDataRoot = trialDataRoot;
        Scope.Listen(trialDataRoot, it => it.energyChangeEvent += _ => reloadResourceEnough());
        reloadResourceEnough();
    }

    /// <summary>
    /// Holding 3 at a cost of 5 gives page 0. Without trial or energy data the comparison with null
    /// is false, which gives page 1, the same as enough.
    /// </summary>
    public void reloadResourceEnough() => isEnough.SelectedIndex = trialDataRoot?.energyBasicData?.currentShowCount < cost ? 0 : 1;
}

/// <summary>A level in the row of a trial's levels.</summary>
public partial class TrialLevelChoseBtn
{
    public TrialData trialData { get; private set; } = null!;

    public int levelIndex => trialData.displayChapterIndex;

    public void reload(TrialData trialData)
    {
        Scope.Renew();
        this.trialData = trialData;
        Text = $"{levelIndex}";
        Scope.Listen(trialData, it =>
        {
            it.unlockAction += reloadLockStatus;
            it.passAction += reloadLockStatus;
        });
        reloadLockStatus();
        reloadRedPoint();
    }

    /// <summary>
    /// The unlock and pass events do not lead here, so whoever changes isNew must call this, as
    /// TrialWindow.selectLevel does after viewing a level.
    /// </summary>
    public void reloadRedPoint() => redPoint.SelectedIndex = trialData is { isNew: true, passStatus: false } ? 1 : 0;

    private void reloadLockStatus() =>
        (locked.SelectedIndex, passed.SelectedIndex) = (trialData.isUnlocked ? 0 : 1, trialData.passStatus ? 1 : 0);
}
