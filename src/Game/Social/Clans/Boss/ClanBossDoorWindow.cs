namespace Game.Social;

/// <summary>
/// A window from which the player goes in to the clan's boss. The server is asked first: until it says yes, his entry is kept and
/// the road goes on.
/// </summary>
public abstract class ClanBossDoorWindow<TMain, TView> : BattleWindow<TMain, TView>
    where TMain : UIComponent where TView : UIComponent
{
    protected ClanData clanData => educationData.clanData;

    protected TrialData curTrialData => clanData.trialDataRoot!.dataList[0];

    /// <summary>The boss is locked for the player, and his entry is counted.</summary>
    protected abstract void GoIn();

    /// <summary>The last word before the entry is counted.</summary>
    protected virtual bool TryLeaveRoad() => true;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.HearCall(HttpUtils.Instance?.clanStartTrialRequest, OnStartAnswered, call =>
        {
            TakeTapsAgain();
            Toast.Show(call.responseParam is { isUnknown: false, message: not "" and var why } ? why : "与游戏的连接中断了，请重试");
        });
    }

    /// <summary>Lets him choose what to wear, then asks the server.</summary>
    protected void Knock()
    {
        Touchable = false;
        educationNode.tryShowTrialSuitChoose(curTrialData, _ => AskServer(), TakeTapsAgain);
    }

    /// <param name="mayHoldLock">A lock of his own is no obstacle.</param>
    /// <returns>True if he was told why he can't fight now.</returns>
    protected bool TellsObstacle(bool mayHoldLock)
    {
        var state = clanData.trial.model;
        var wait = (state?.LastTargetTime ?? 0) - NTPManager.Instance.time;
        if (!clanData.hasClan)
            Toast.Show("当前不在门派内");
        else if (state == null || clanData.BossOf(state.BossId) == null)
            Toast.Show("暂时无法获取到门派信息");
        else if (wait > 0 && !(mayHoldLock && state.UserId == educationData.accountData?.userId))
            Toast.Show(LocalizedUtils.Format("被人抢先一步挑战了，等待{0}秒后再来吧~", StringConvert.colorString($"{wait}", "#FF6600")));
        else if (!clanData.trial.canEnter)
            Toast.Show("今天试炼次数已用完");
        else if (ClanBoss.HasFallen(state))
            Toast.Show("门派副本已通关");
        else
            return false;
        return true;
    }

    private void AskServer()
    {
        if (HttpUtils.Instance?.clanStartTrialRequest is not { } call)
        {
            TakeTapsAgain();
            return;
        }

        ProhibitAppQuit = true;
        call.request();
    }

    private void OnStartAnswered(ClanStartTrialHttpRequest call)
    {
        TakeTapsAgain();
        if (!TellsObstacle(mayHoldLock: true) && call.answer.CanStart && TryLeaveRoad())
        {
            educationData.addClanTrialCount();
            (Touchable, ProhibitAppQuit) = (false, true);
            GoIn();
        }
        else if (call.answer.CanStart)
        {
            HttpUtils.Instance!.clanStopTrialRequest.request(0, 0, clanData.period); // frees the boss for the others
        }
    }

    private void TakeTapsAgain() => (Touchable, ProhibitAppQuit) = (true, false);
}
