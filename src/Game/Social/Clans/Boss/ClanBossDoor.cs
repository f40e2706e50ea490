using EducationUI;

namespace Game.Social;

/// <summary>
/// Enters the fight with the clan's boss from a window. The server is asked first; only with its consent the entry is counted and the
/// main line's battle ends.
/// </summary>
public sealed class ClanBossDoor
{
    private const string NoAnswer = "与游戏的连接中断了，请重试";

    private readonly Window window;
    private readonly EducationNode educationNode;
    private readonly Action goIn;

    /// <param name="goIn">Called when the boss is locked for the player, and his entry is counted.</param>
    public ClanBossDoor(Window window, EducationNode educationNode, Action goIn)
    {
        (this.window, this.educationNode, this.goIn) = (window, educationNode, goIn);
        window.Scope.HearCall(HttpUtils.Instance?.clanStartTrialRequest, OnStartAnswered, call =>
        {
            TakeTapsAgain();
            Toast.Show(call.responseParam is { isUnknown: false, message: not "" and var why } ? why : NoAnswer);
        });
    }

    /// <summary>The last check before the entry is counted.</summary>
    public Func<bool> TryLeaveRoad { get; init; } = static () => true;

    public TrialData curTrialData => clanData.trialDataRoot!.dataList[0];

    private EducationData educationData => educationNode.mainData;

    private ClanData clanData => educationData.clanData;

    /// <summary>Lets the player choose his equipment, then asks the server.</summary>
    public void Knock()
    {
        window.Touchable = false;
        educationNode.tryShowTrialSuitChoose(curTrialData, _ => AskServer(), TakeTapsAgain);
    }

    /// <summary>For how long another member keeps him out. His own lock, of a fight that the program's end has cut off, does not.</summary>
    public int SecondsToWait => clanData.trial.model is { } state && state.UserId != educationData.accountData?.userId
        ? Math.Max(0, state.LastTargetTime - NTPManager.Instance.time) : 0;

    /// <returns>True if he was told why he can't fight now.</returns>
    public bool TellsObstacle()
    {
        var state = clanData.trial.model;
        if (!clanData.hasClan)
            Toast.Show("当前不在门派内");
        else if (state == null || clanData.BossOf(state.BossId) == null)
            Toast.Show("暂时无法获取到门派信息");
        else if (SecondsToWait is > 0 and var wait)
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
        // A late report of his last fight would end the lock of this one.
        if (clanData.trial.Unreported != null || HttpUtils.Instance?.clanStartTrialRequest is not { } call)
        {
            TakeTapsAgain();
            Toast.Show(NoAnswer);
            return;
        }

        Hold(true);
        call.request();
    }

    private void OnStartAnswered(ClanStartTrialHttpRequest call)
    {
        TakeTapsAgain();
        if (!TellsObstacle() && call.answer.CanStart && TryLeaveRoad())
        {
            educationData.addClanTrialCount();
            Hold(true);
            goIn();
        }
        else if (call.answer.CanStart)
        {
            educationData.ReportClanTurn(new ClanTurn(0, 0, clanData.period)); // frees the boss for the others
        }
    }

    private void TakeTapsAgain() => Hold(false);

    private void Hold(bool isHeld) => (window.Touchable, ((IPopupWindow)window).ProhibitAppQuit) = (!isHeld, isHeld);
}
