/*
 * Runs power saving as a state machine that Advance drives each frame. Normal counts idle time up
 * to Prepare, which fades the dark node in and leads to Stay, where the device manager's saving
 * mode is on. A swipe turns Stay into StayOver; from there a long one ends in Normal and a short
 * one returns to Prepare. The handlers for these states are registered in start, which must run
 * before anything else touches the node, and stop undoes it. Separately, reloadNodeStatus derives
 * the page shown on the node from the pause, the tutorial and a recent defeat.
 */
using Engine.Window;
using PowerSavingUI;

namespace Game.Screens;

/// <summary>
/// Power saving: after a minute without input, the game turns dark and silent and shows only the clock and the hero's progress. The battle
/// goes on; a swipe ends the mode.
/// </summary>
public sealed class PowerSavingObject : EducationObject
{
    public const float minQuitLength = 500;

    private const float IdleSeconds = 60, FadeSeconds = 1, DefeatSeconds = 300;
    private const float AlphaWhileSwiping = 0.7f;

    private readonly StatusObject<PowerSavingStatus> statusObj = new();
    private SwipeGesture swipeGesture = null!;
    /// <summary>
    /// curDelay counts up and serves both the idle time and the fade, so each state that uses it
    /// must begin at 0. defeatedDelay counts down, and only during Stay.
    /// </summary>
    private float curDelay, defeatedDelay;

    public PowerSavingNode node { get; private set; } = null!;

    public PowerSavingStatus status
    {
        get => statusObj.status;
        private set => statusObj.status = value;
    }

    /// <summary>
    /// Relies on Normal having the lowest value of the states.
    /// </summary>
    public bool isShown => status > PowerSavingStatus.Normal;

    /// <summary>Whether the hero lost a short while ago.</summary>
    public bool defeated => defeatedDelay > 0;

    /// <summary>
    /// Keeps the idle time from growing and, while the node is shown, selects its page "pause".
    /// </summary>
    private bool IsHeld => mainNode.paused || mainNode.battleBlocked || GuideDataHandler.Instance.IsGuiding;

    /// <summary>
    /// Only the start of a touch or a key press counts; a finger that merely rests on the screen
    /// does not restart the idle time.
    /// </summary>
    private static bool HasPlayerActed
    {
        get
        {
            foreach (ref readonly var happened in Input.Events)
            {
                if (happened.Kind is InputKind.TouchBegan or InputKind.KeyDown)
                    return true;
            }

            return false;
        }
    }

    /// <summary>A fight against the clock is watched to its end, since a defeat brings an offer that soon expires.</summary>
    private bool IsLeftAlone => mainData.settingData.powerSaving && !IsHeld && mainNode.inNormalBattle
        && battleObject.stageObj is { isTimeLimitStage: false } && mainNode.uiNode.eduTab == EduTab.None;

    public override void start()
    {
        node = PowerSavingNode.CreateInstance()!;
        (node.Size, node.SortingOrder) = (UIRoot.Instance.Size, Global.powerSavingNodeOrder);
        UIRoot.Instance.AddChild(node);
        swipeGesture = new SwipeGesture(node);
        swipeGesture.Began.Add(onSwipeBegin);
        swipeGesture.Moved.Add(onSwipe);
        swipeGesture.Ended.Add(onSwipeEnd);
        GuideDataHandler.Instance.guideStartEvent += onGuideStart;

        statusObj.statusActions[PowerSavingStatus.Normal] = Hide;
        statusObj.updateActions[PowerSavingStatus.Normal] = CountIdleTime;
        statusObj.statusActions[PowerSavingStatus.Prepare] = FadeIn;
        statusObj.updateActions[PowerSavingStatus.Prepare] = dt => GoOnAfter(FadeSeconds, dt, PowerSavingStatus.Stay);
        statusObj.statusActions[PowerSavingStatus.Stay] = FallAsleep;
        statusObj.updateActions[PowerSavingStatus.Stay] = ForgetDefeat;
        statusObj.leaveActions[PowerSavingStatus.Stay] = Stir;
        // Comes after the registrations, so that the handlers of Normal are in place when the
        // state is entered.
        status = PowerSavingStatus.Normal;
        UITimers.AddFrame(Advance);
    }

    public override void update(float dt) => statusObj.update(dt);

    public override void stop()
    {
        // Stopping does not change the state, so Stir will not run and the saving mode has to be
        // ended here.
        if (status == PowerSavingStatus.Stay)
            PowerSavingManager.QuitPowerSavingMode();
        UITimers.Remove(Advance);
        UITimers.Remove(updateBy1s);
        GuideDataHandler.Instance.guideStartEvent -= onGuideStart;
        swipeGesture.Dispose();
        UIChild.removeFromParent(node);
    }

    /// <summary>
    /// Skips the checks of IsLeftAlone, including the player's setting. In any other state the mode
    /// is already on its way, and the call does nothing.
    /// </summary>
    public void enterPrepare()
    {
        if (status == PowerSavingStatus.Normal)
            status = PowerSavingStatus.Prepare;
    }

    /// <summary>As if the player had swiped all the way.</summary>
    public void wakeUp()
    {
        status = PowerSavingStatus.Normal;
        PopupManager.Instance.TriggerPopupOption(); // windows have waited for the player
    }

    /// <summary>
    /// The page is computed from mainNode at this moment, so its flags must have changed before
    /// this call; the same holds for the next two methods.
    /// </summary>
    public void pauseGame() => reloadNodeStatus();

    public void resumeGame() => reloadNodeStatus();

    public void blockStatusChange() => reloadNodeStatus();

    public void onHeroDead()
    {
        defeatedDelay = DefeatSeconds;
        reloadNodeStatus();
    }

    /// <summary>
    /// Stages count from 0: stage 0 is shown as "1".
    /// </summary>
    public void reloadStage() => node.stageLabel.Text = $"{mainNode.curStage + 1}";

    private void Advance() => update(UITimers.Delta);

    private void Hide()
    {
        UIAction.stopAllActions(node);
        UITimers.Remove(updateBy1s);
        (node.Visible, node.Alpha, curDelay) = (false, 0, 0);
    }

    /// <summary>
    /// While the game is not left alone, the count stands still but is kept: after 40 idle seconds
    /// and a tutorial without input, 20 more seconds suffice.
    /// </summary>
    private void CountIdleTime(float dt)
    {
        if (HasPlayerActed)
            curDelay = 0;
        else if (IsLeftAlone)
            GoOnAfter(IdleSeconds, dt, PowerSavingStatus.Prepare);
    }

    private void GoOnAfter(float delay, float dt, PowerSavingStatus next)
    {
        curDelay += dt;
        if (curDelay >= delay)
            status = next;
    }

    /// <summary>
    /// Also entered after a swipe that was too short; the fade then starts from the alpha the swipe
    /// left. Without the reset of curDelay, the 60 idle seconds would exceed FadeSeconds at once
    /// and the fade would be cut off.
    /// </summary>
    private void FadeIn()
    {
        (curDelay, defeatedDelay, node.Visible) = (0, 0, true);
        battleObject.autoAttacking = true;
        reloadStage();
        reloadNodeStatus();
        // Fills in date and time now, as the timer first fires after a second.
        updateBy1s();
        UITimers.Add(1, 0, updateBy1s);
        UITweenConvert.fadeTo(node, 1, FadeSeconds);
    }

    private void FallAsleep()
    {
        // The tween and curDelay both take one second but run separately, so the tween may not be
        // finished; it is stopped and its end value set by hand.
        UIAction.stopAllActions(node);
        (node.Alpha, defeatedDelay) = (1, 0);
        reloadNodeStatus();
        PowerSavingManager.EnterPowerSavingMode();
    }

    /// <summary>
    /// Updates the page only in the frame in which the time runs out, 300 seconds after the last
    /// defeat during Stay.
    /// </summary>
    private void ForgetDefeat(float dt)
    {
        if (!defeated)
            return;

        defeatedDelay -= dt;
        if (!defeated)
            reloadNodeStatus();
    }

    /// <summary>Notes the player's presence: a new day may have begun meanwhile, which counts as a login.</summary>
    private void Stir(PowerSavingStatus next)
    {
        // Makes the screen lighter as soon as the finger moves. If wakeUp leaves Stay directly, as
        // with the back key, Hide sets the alpha to 0 instead.
        node.Alpha = AlphaWhileSwiping;
        PowerSavingManager.QuitPowerSavingMode();
        battleObject.ResumeMusic();
        mainData.statMRDL();
        mainData.statDTMRDL();
    }

    /// <summary>
    /// A swipe that begins during the fade is ignored, and so are its later moves.
    /// </summary>
    private void onSwipeBegin()
    {
        if (status == PowerSavingStatus.Stay)
            status = PowerSavingStatus.StayOver;
    }

    private void onSwipe()
    {
        if (status != PowerSavingStatus.StayOver)
            return;

        // The distance from the start counts, not the path: 250 of 500 gives 0.5 and an alpha of
        // 0.35, while 500 wakes the game.
        var way = swipeGesture.Offset.Length() / minQuitLength;
        if (way >= 1)
            wakeUp();
        else
            node.Alpha = (1 - way) * AlphaWhileSwiping;
    }

    private void onSwipeEnd()
    {
        // After a full swipe the state is already Normal, so lifting the finger does not bring the
        // darkness back.
        if (status == PowerSavingStatus.StayOver)
            status = PowerSavingStatus.Prepare;
    }

    private void onGuideStart(GuideData? guide) => reloadNodeStatus();

    /// <summary>
    /// Being held takes precedence over a defeat, which shows again afterwards if its time has not
    /// run out.
    /// </summary>
    private void reloadNodeStatus() => node.status.SelectedPage = IsHeld ? "pause" : defeated ? "defeated" : "normal";

    private void updateBy1s()
    {
        var now = DataTimeConvert.toLocalDateTime(NTPManager.Instance.time);
        node.dateLabel.Text = $"{LocalizedUtils.Format("{0}月{1}日", now.Month, now.Day)}  {LocalizedConvert.toLocalWeekStr(now.DayOfWeek)}";
        node.timeLabel.Text = LocalizedUtils.Format("{0:00}:{1:00}", now.Hour, now.Minute);
    }
}

public enum PowerSavingStatus
{
    /// <summary>Off: counts the seconds without input.</summary>
    Normal = 1,
    /// <summary>The screen turns dark.</summary>
    Prepare = 2,
    Stay = 3,
    /// <summary>The player is swiping to end the mode.</summary>
    StayOver = 4,
}
