/*
 * Shows the state of the clan's boss and leads the player into the fight. Reload redraws the
 * ranks, rewards and time view at opening and on each update of the clan data, while a timer
 * redraws the time view alone every second. The enter button checks for obstacles and then knocks
 * at the door, which asks the server, calls TryLeaveRoad and only then enters the trial.
 */
using ClanUI;
using Messages;
using TrialUI;

namespace Game.Social;

/// <summary>The entrance to the clan's boss: his health, the best members, the rewards, and the button to fight.</summary>
public sealed class ClanTrialWindow : BattleWindow<ClanTrialMainNode, ClanTrialNode>
{
    private const int PlacesShown = 3;

    private ClanBossDoor door = null!;

    public ClanTrialWindow() => AddPackages("ClanUI", "RankUI");

    private ClanData clanData => educationData.clanData;

    /// <summary>
    /// Usable only after OnInit has created the door.
    /// </summary>
    private TrialData curTrialData => door.curTrialData;

    /// <summary>Empty until the server has answered.</summary>
    private ClanTrialModel State => clanData.trial.model ?? new ClanTrialModel();

    protected override void OnInit()
    {
        // The door must exist before the first Reload, because the time view asks it how long the
        // boss is locked. If TryLeaveRoad returns false after the server's consent, the door
        // reports an empty turn to free the boss and the player stays here.
        base.OnInit();
        // The battle closes all windows when the fight begins.
        door = new ClanBossDoor(this, educationNode, () => educationNode.EnterTrial(curTrialData))
        {
            TryLeaveRoad = () => educationNode.changeTrialWait(curTrialData, hadChooseSuit: true),
        };
        viewNode.enterBtn.Clicked.Add(onClickEnterBtn);
        viewNode.rankBtn.Clicked.Add(onClickRankBtn);
        educationData.WatchClan(Scope);
        Scope.Listen(clanData, it => it.updateAction += _ => Reload());
        // A lock runs out by time alone, without an update of the clan data, so the busy state
        // needs this tick as much as the countdown does.
        Scope.EverySecond(() => reloadTimeView(NTPManager.Instance.time));
        Reload();
    }

    private static void onClickRankBtn() => PopupManager.Instance.ShowWindow(new ClanRankWindow());

    private void Reload()
    {
        reloadDataList();
        reloadRewardList();
        reloadTimeView(NTPManager.Instance.time);
    }

    private void reloadDataList()
    {
        var dataList = State.Forms.ToList();
        viewNode.rankList.Fill(dataList.Take(PlacesShown),
            (ClanPerRankCellNode row, ClanTrialFormModel entry, int place) => row.reload(educationData, entry, place));
        viewNode.isEmpty.SelectedIndex = dataList.Count == 0 ? 1 : 0;

        // Searches all entries and not just the three shown, so a player at index 6 still gets his
        // own row, with place 7.
        var own = dataList.FindIndex(entry => entry.UserId == educationData.accountData?.userId);
        viewNode.isSelfEmpty.SelectedIndex = own < 0 ? 1 : 0;
        if (own < 0)
            return;

        // The mark is reset after reload, because reload sets it to 1 for the player's own entry.
        viewNode.selfRank.reload(educationData, dataList[own], own);
        (viewNode.selfRank.type.SelectedPage, viewNode.selfRank.myRank.SelectedIndex) = ("yellow2", 0);
    }

    private void reloadRewardList()
    {
        var forKill = new SimpleRewardListConfig(
            State.KillRewards.ToDictionary(static one => one.Key, static object? (one) => one.Value));
        // Rewards for taking part come before those for the kill. The key also names the page that
        // the cell selects.
        var rewardObjs = educationData.ClanTrialJoinReward.Select(static one => new ClanTrialRewardObject("jr", one))
            .Concat(forKill.Select(static one => new ClanTrialRewardObject("kr", one)));
        viewNode.rewardList.Fill(rewardObjs, static (ClanTrialRewardNode cell, ClanTrialRewardObject one) => cell.reload(one));
    }

    private void reloadTimeView(int ntpTime)
    {
        // Without a record or a known boss the view keeps what it last showed.
        if (clanData.trial.model is not { } state || clanData.BossOf(state.BossId) is not { } boss)
            return;

        // At 0 or below the label is hidden, and its text is clamped: 5 seconds past the end, left
        // is -5 but the clock is given 0.
        var left = clanData.periodTargetTime - ntpTime;
        viewNode.timeLabel.Visible = left > 0;
        viewNode.timeLabel.Text = LocalizedUtils.Format("结算剩余：{0}", DateTimeFormatter.ClockHour.GetFormatString(Math.Max(0, left)));
        (viewNode.healthBar.Max, viewNode.healthBar.Value) = (state.MaxHpRate, state.HpRate);
        viewNode.healthLabel.Text = LocalizedUtils.Format("剩余血量：{0}/{1}", boss.Points(state.HpRate), boss.Points(state.MaxHpRate));
        viewNode.countLabel.Text = LocalizedUtils.Format("本天剩余{0}/{1}次", clanData.trial.remainCount, clanData.trial.config.count);
        (viewNode.bossIcon.Url, viewNode.bossPicture.Url, viewNode.nameLabel.Text) = (boss.Icon, boss.Picture, boss.Name);
        // A fallen boss is shown as fallen even while a lock runs. The player's own lock counts as
        // 0 seconds, so it doesn't show as busy.
        viewNode.boss.SelectedPage = ClanBoss.HasFallen(state) ? "fallen" : door.SecondsToWait > 0 ? "busy" : "free";
    }

    private void onClickEnterBtn()
    {
        // The order matters, since TellsObstacle shows a toast: it runs only if the window takes
        // taps and the channel check has let the player through. Knock turns Touchable off until
        // the door gives it back, so repeated taps are ignored.
        if (Touchable && !educationNode.checkRewardChannelFobbiden(curTrialData.dataRoot.channel)
            && !door.TellsObstacle())
            door.Knock();
    }
}
