/*
 * Shows the stage reached on a floor and runs the flight of its reward. playGetAni places a flying
 * copy over the reward and plays its animation, whose moveBegin hook calls FlyToHero; the end of
 * that tween calls Arrive, which tells the gain and schedules the callback. inAni is set from the
 * start of this chain to its end and keeps a second flight from starting.
 */
namespace EducationUI;

/// <summary>The progress on a floor, and the reward at its end, which flies to the hero when he arrives.</summary>
public partial class RoguelikeProgressNode : IStageProgressNode
{
    private const string Stage = "第{0}关";
    private const float FlyTime = 0.3f;
    private const float ToldFor = 2;

    private RoguelikeProgressAnimeNode? animeNode;
    private Action? aniCallBack;

    public bool inAni { get; private set; }

    private static EducationNode educationNode => EducationNode.Instance!;

    public void setTitle(string title) => trialTitleLabel.Text = title;

    /// <summary>
    /// With a maximum of 30, stage 28 is drawn at 25.5 and stage 30 fills the bar. ShowStage
    /// measures against Max, so setMaxValue has to come first.
    /// </summary>
    public void setValue(double value, bool needAni = true) => TrialBar.ShowStage(this, curStageBar, Stage, value, needAni);

    public void setMaxValue(double value) =>
        (Max, curStageBar.Max, aimStageLabel.Text) = (value, value, LocalizedUtils.Format(Stage, value));

    public void setTime(float time) { }

    public void setMaxTime(float time) { }

    /// <param name="callBack">Called at once if another reward is still flying, or there is none.</param>
    public void playGetAni(Action? callBack)
    {
        if (inAni || rewardNode.rewardCfg is not { } reward)
        {
            callBack?.Invoke();
            return;
        }

        (inAni, aniCallBack) = (true, callBack);
        // Created at the first flight and reused for later ones.
        animeNode ??= (RoguelikeProgressAnimeNode)UIRoot.Instance.AddChild(RoguelikeProgressAnimeNode.CreateInstance()!);
        (animeNode.Visible, animeNode.Position, animeNode.Scale) = (true, rewardNode.ToRoot(rewardNode.Size / 2), rewardNode.Scale);
        animeNode.node.reload(reward);
        rewardNode.Visible = false;
        animeNode.ani.SetHook("moveBegin", FlyToHero);
        animeNode.ani.Play();
    }

    public override void Dispose()
    {
        // The flying node is a child of UIRoot, so disposing this node's own children would not
        // reach it.
        animeNode?.Dispose();
        base.Dispose();
    }

    private void FlyToHero() =>
        UITweenConvert.moveTo(animeNode!, educationNode.battleObject.hero.getHurtXY(UIRoot.Instance), FlyTime).OnCompleted = Arrive;

    private void Arrive()
    {
        animeNode!.Visible = false;
        UIEffect.Play(UIEffect.Arrival, UIRoot.Instance, animeNode.Position);
        var cell = animeNode.node;
        educationNode.battleObject.hero.textObject.addText(
            "trialstageReward", LocalizedUtils.Format("获得{0}x{1}", StringConvert.colorString(cell.nameLabel.Text), cell.rewardCfg!.count),
            ToldFor, null, "normal");
        // The reward reappears and the callback runs when the text's two seconds are over. inAni
        // is still true during the callback, so a playGetAni from inside it starts no flight.
        UIAction.runDelayAction(this, ToldFor, () =>
        {
            rewardNode.Visible = true;
            aniCallBack?.Invoke();
            inAni = false;
        });
    }
}
