using EducationUI;

namespace Game.Battle;

/// <summary>
/// The top bar's gold during a gold trial. New gold gathers in a "+N" beside the counter, and is added to the counter when no
/// more has come for a second. The player gets all of it only at the end of the run.
/// </summary>
internal sealed class GoldTrialCounter : IDisposable
{
    private const float StaysFor = 1;
    private const float FadesFor = 0.3f;

    private readonly Scope scope = new();
    private readonly EducationData mainData;
    private readonly EducationUITopNode bar;
    private readonly Func<double> gathered;
    private double goldAniShowCount;
    private float quietFor;

    /// <param name="gathered">Returns all gold of the run so far.</param>
    public GoldTrialCounter(EducationNode mainNode, Func<double> gathered)
    {
        (mainData, bar, this.gathered) = (mainNode.mainData, mainNode.topNode2, gathered);
        bar.resourceNode1.cancelEvent();
        bar.extraCount.Visible = true;
        scope.Listen(mainData, it => it.changeResourceEvent += onResourceChange);
        scope.EveryFrame(updateGoldAni);
        reloadTipGold();
    }

    public void Add(double coin)
    {
        goldAniShowCount += coin;
        (quietFor, bar.extraCount.Alpha) = (0, 1);
        reloadTipGold();
        if (!bar.resourceNode1.ani.Playing)
            bar.resourceNode1.ani.Play();
    }

    public void reloadTipGold()
    {
        bar.extraCount.Text = goldAniShowCount >= 1 ? $"+{ObjectConvert.toMPLString(Math.Floor(goldAniShowCount))}" : "";
        bar.resourceNode1.countLabel.Text =
            ObjectConvert.toMPString(Math.Floor(mainData.resourceShowCount(Resource.Gold) + gathered() - goldAniShowCount));
    }

    public void Dispose()
    {
        scope.Dispose();
        JoinCounter();
        bar.extraCount.Visible = false;
    }

    private void updateGoldAni(float dt)
    {
        if (goldAniShowCount < 1)
            return;

        quietFor += dt;
        bar.extraCount.Alpha = 1 - Math.Clamp((quietFor - StaysFor) / FadesFor, 0, 1);
        if (quietFor >= StaysFor + FadesFor)
            JoinCounter();
    }

    private void JoinCounter()
    {
        goldAniShowCount = 0;
        reloadTipGold();
    }

    private void onResourceChange(int resourceType)
    {
        if (resourceType == Resource.Gold)
            reloadTipGold();
    }
}
