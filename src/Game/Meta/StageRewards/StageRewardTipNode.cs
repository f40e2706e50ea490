/*
 * Remembers the config it shows and redraws only when reload passes a different one. Coming from
 * hidden, the view is filled at once. Between two rewards changeAni plays instead, and its
 * textChange hook calls reloadView, so the content changes during the animation.
 */
namespace EducationUI;

/// <summary>Names an important reward further down in the list of stage rewards.</summary>
public partial class StageRewardTipNode
{
    public StageRewardConfig? stageRewardConfig { get; private set; }

    /// <param name="stageRewardConfig">The reward; null hides the node.</param>
    public void reload(StageRewardConfig? stageRewardConfig)
    {
        var before = this.stageRewardConfig;
        if (stageRewardConfig == before)
            return;

        this.stageRewardConfig = stageRewardConfig;
        status.SelectedPage = stageRewardConfig == null ? "hide" : "show";
        if (before == null)
            reloadView();
        else if (stageRewardConfig != null)
            changeAni.Play();
    }

    protected override void OnCreated() => changeAni.SetHook("textChange", reloadView);

    private void reloadView()
    {
        // Null when the node is being hidden; the old texts then stay as they are.
        if (stageRewardConfig is not { reward: var rewards })
            return;

        titleLabel.Text = LocalizedUtils.Format("通过{0}关获得", stageRewardConfig.stageId);
        // The first equipment stands for the whole reward, or else the first entry.
        if ((rewards.FirstOrDefault(static one => one.rewardType == SimpleRewardType.Equipment) ?? rewards.FirstOrDefault()) is not { } best)
            return;

        rewardNode.reload(best);
        // Copied from rewardNode, which therefore has to be reloaded first.
        nameLabel.Text = rewardNode.nameLabel.Text;
    }
}
