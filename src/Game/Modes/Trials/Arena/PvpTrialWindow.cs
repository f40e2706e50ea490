/*
 * Shows where the player stands in the arena and guards the entry to a run. OnInit fills the fixed
 * theme texts, then registers three sources of change: an answer with the ranking reloads the rank
 * panel, a change of the double reward reloads the rewards, and a tick each second updates the
 * remaining time. MayEnter checks again that this arena is still the current one, since the theme
 * can change while the window is open.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The arena's entrance: the player's tier, score and place, the rewards of a run, and the theme's remaining time.</summary>
public sealed class PvpTrialWindow(TrialDataRoot trialDataRoot)
    : ScoredTrialWindow<PvpTrialMainNode, PvpTrialNode>(trialDataRoot, Resource.PvpTrialEnergy)
{
    /// <summary>Seconds of delay, because the board has to process the server's answer first.</summary>
    internal const float RankDelay = 0.1f;

    /// <summary>The displayed rewards.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>
    /// Looked up on each read from the displayed score, so name, icon and the ticket in the rewards
    /// follow a new score. The score has to lie within a configured tier.
    /// </summary>
    private ChapterPvpTierConfig Tier => trialDataRoot.getPvpTierConByScore(trialDataRoot.showPvpScore)!;

    protected override void OnInit()
    {
        base.OnInit();
        var theme = trialDataRoot.config.pttConfig!;
        viewNode.bgNode.Icon = $"ui://TrialUI/pvpBanner{theme.weaponType}";
        viewNode.bgNode.Text = LocalizedUtils.StringForKey(trialDataRoot.config.name);
        viewNode.themeLabel.Text = LocalizedUtils.Format("本期比拼主题:{0}", LocalizedUtils.StringForKey(theme.name));
        viewNode.showTimeLabel.SelectedIndex = theme.weaponType != 0 ? 1 : 0;
        viewNode.infoBtn.Clicked.Add(static () => PopupManager.Instance.ShowWindow(new PvpTrialRewardInfoWindow()));
        viewNode.titleInfoBtn.Clicked.Add(static () => PopupManager.Instance.ShowWindow(new PvpInfoWindow(null)));
        viewNode.halfCostLabel.reload(educationNode, PropType.DoublePvpTrialReward);
        Scope.Listen(HttpUtils.Instance?.rankGetRequest, it => it.requestSuccEvent += _ => Scope.After(RankDelay, reloadRankNode));
        Scope.Listen(educationData.propDataRoot, it => it.doublePvpTrialRewardStatusChangeEvent += reloadReward);
        Scope.EverySecond(reloadTimeLabel);
        // Shows the values already known, without waiting for an answer from the server. The
        // listener above refreshes them when one arrives.
        reloadRankNode();
        reloadReward();
    }

    /// <summary>Prevents an entry after the theme has ended.</summary>
    protected override bool MayEnter()
    {
        // The base class's own conditions count only while the arena is current. After a change of
        // theme the window explains itself, closes and refuses.
        if (educationData.IsCurrentArena(trialDataRoot))
            return base.MayEnter();

        Toast.Show("当前副本不开放");
        CloseBtnEvent();
        return false;
    }

    private void reloadRankNode()
    {
        // A negative score is displayed as 0, whereas Tier is looked up with the unchanged value.
        var score = Math.Max(0, trialDataRoot.showPvpScore);
        viewNode.chapterLabel.Text = LocalizedUtils.StringForKey(Tier.name);
        viewNode.currTierNode.iconLoader.Url = Tier.iconUrl;
        viewNode.scoreLabel.Text = LocalizedUtils.Format("[color=#ff6600]{0:0}[/color]分", score);
        // Missing rank data and a place of 0 both end in the text for no ranking, because the
        // pattern matches only a number above zero.
        viewNode.noLabel.Text = educationData.rankData?.curr.no is > 0 and var place
            ? LocalizedUtils.Format("第{0}名", place)
            : LocalizedUtils.StringForKey("暂无排名");
        viewNode.progressNode.reload(educationNode, trialDataRoot, trialDataRoot.pvpTierCon!.min, score);
        viewNode.progressNode.titleLabel.Visible = false;
    }

    private void reloadReward()
    {
        // Fetched anew on each call, before the extra entry is added. One arena ticket is listed
        // as long as a higher tier exists, so a player in the top tier doesn't see it.
        reward = educationData.getTrialReward(curTrialData);
        if (Tier.next != null)
            reward.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.PvpTrialEnergy, 1) { tipType = RewardTipType.FirstDown });
        ShowRewards(reward, educationData.propDataRoot.doublePvpTrialReward ? 1 : 0);
    }

    private void reloadTimeLabel()
    {
        // The current arena is checked first, because the deadline alone can't tell whose time is
        // running. For the current one, zero or less means that the change of theme is due.
        var left = educationData.pttDataRoot.deadline - NTPManager.Instance.time;
        viewNode.themeTimeLabel.Text = !educationData.IsCurrentArena(trialDataRoot) ? LocalizedUtils.StringForKey("当前副本不开放") // the next theme's time runs
            : left > 0 ? LocalizedUtils.Format("{0}后轮换至下个主题", DateTimeFormatter.Default2Unit.GetFormatString(left))
            : LocalizedUtils.StringForKey("正在轮换主题，稍候");
    }
}
