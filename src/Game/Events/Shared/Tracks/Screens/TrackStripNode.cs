using EducationUI;

namespace CommonUI;

/// <summary>
/// The rewards of a row on one track. A tap claims them while they are ready, and otherwise explains the reward.
/// </summary>
public partial class TrackStripNode
{
    private const float CrowdedScale = 0.9f;

    /// <param name="isShownAsReached">False while the row waits for the level-up animation.</param>
    public void reload(EducationNode educationNode, ITrackOwner owner, ITrackRow row, RewardTrack track, bool isShownAsReached = true)
    {
        Scope.Renew(educationNode);
        var (state, rewards) = (isShownAsReached ? owner.StatusOf(row, track) : TrackStatus.Lock, row.RewardOn(track));
        (type.SelectedIndex, status.SelectedIndex) = ((int)track, (int)state);
        list.Fill(rewards.rewardList, (TrackItemNode item, SimpleRewardConfig reward) =>
        {
            item.reload(reward, state);
            item.lockSign.Visible = !owner.Owns(track);
        });
        list.Scale = new Vector2(rewards.count == 1 ? 1 : CrowdedScale);
        if (state == TrackStatus.Unlock)
            Scope.On(Clicked, () => educationNode.ClaimOnTrack(owner, row, track, this));
    }
}

public partial class TrackItemNode
{
    public void reload(SimpleRewardConfig reward, TrackStatus state)
    {
        node.reload(reward);
        node.Touchable = state != TrackStatus.Unlock;
        status.SelectedIndex = (int)state;
    }
}
