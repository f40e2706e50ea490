using Engine.Window;

namespace Game.Battle;

/// <summary>
/// A defeat: the hero dies, or his time is up. The player may be offered another chance; otherwise the foes leave and the battle
/// ends.
/// </summary>
public sealed partial class BattleObject
{
    /// <summary>Seconds that foes have to leave after a defeat.</summary>
    private const float LongestDeparture = 10;

    /// <summary>Seconds without a touch after which the player counts as gone.</summary>
    private const double Absence = 60;

    private bool _revivePauseGame;

    /// <summary>Whether the hero's death animation has ended.</summary>
    public bool heroDeathOver { get; private set; }

    /// <summary>Whether the player accepted the last offer.</summary>
    public bool heroRevived { get; private set; }

    /// <summary>An offer of another chance that waits until the player looks at the battle.</summary>
    public ReviveObject? reviveObject { get; private set; }

    /// <summary>Whether the game is paused until the player has decided.</summary>
    public bool revivePauseGame
    {
        get => _revivePauseGame;
        set
        {
            if (_revivePauseGame == value)
                return;

            _revivePauseGame = value;
            if (value)
                pauseGameForRevive();
            else
                resumeGameForRevive();
        }
    }

    private bool CanReviveHero => stageObj.canRevive && !hero.active;

    /// <summary>The foes stay while he may be revived, and the last shots of the fallen hero have felled them all.</summary>
    private bool HasWonFalling =>
        CanReviveHero && originStatus == BattleStatus.WaveStay && !stageObj.HasOpponents && !unitMgr.activeEnemies().Any(IsFallingApart);

    private bool CanAddTime => stageObj.canTimeOutRevive && stageObj.isTimeOut;

    public void triggerHeroDeath()
    {
        heroDeathOver = false;
        originStatus = battleStatus;
        if (!stageObj.canRevive)
        {
            foreach (var foe in unitMgr.activeEnemies())
                ((Foe)foe).enterLeaveState();
        }

        triggerBattleFailAnime();
        if (isNormalBattle)
            nextPrepareStageReward = mainData.getFirstUnclaimedStageReward(displayStage, StageRewardTriggerType.Fail);
    }

    /// <summary>Called when the hero has died or the stage's time is up.</summary>
    public void triggerBattleFailAnime()
    {
        if (isProgress)
            battleStatus = BattleStatus.FailAnime;
    }

    public void triggerHeroDeathOver()
    {
        heroDeathOver = true;
        triggerBattleFail();
    }

    /// <summary>
    /// Called when something that the defeat waits for is over: the hero's death animation, or a foe's departure.
    /// </summary>
    public void triggerBattleFail()
    {
        if (battleStatus != BattleStatus.FailAnime || !hero.active && !heroDeathOver)
            return;

        if (HasWonFalling)
            StandUp();
        else if (CanReviveHero || CanAddTime || !AnyFoeStays())
            battleStatus = BattleStatus.Fail;
    }

    /// <summary>Called with the player's answer to the offer of a revival.</summary>
    public void triggerRevive(bool revive)
    {
        revivePauseGame = false;
        heroRevived = revive;
        if (!revive)
        {
            stageObj.quitBattle();
            return;
        }

        stageObj.revive();
        StandUp();
        hero.triggerReviveSkill();
        RecordDataHandler.Instance.recordHero();
        RecordDataHandler.Instance.recordRevive();
    }

    /// <summary>Called with the player's answer to the offer of more time.</summary>
    public void triggerAddTime(bool addTime)
    {
        revivePauseGame = false;
        if (!addTime)
        {
            stageObj.quitBattle();
            return;
        }

        stageObj.addTime();
        battleStatus = BattleStatus.WaveStay;
    }

    public void pauseGameForRevive()
    {
        pauseBattleCount++;
        mainNode.increasePauseCount();
    }

    public void resumeGameForRevive()
    {
        pauseBattleCount--;
        mainNode.decreasePauseCount();
    }

    /// <summary>Shows the offer as soon as nothing covers the battle.</summary>
    /// <returns>Whether the offer is shown.</returns>
    public bool showReviveWindow()
    {
        if (battleStatus is not (BattleStatus.Revive or BattleStatus.TimeOutRevive)
            || mainNode.destroying || PopupManager.Instance.IsHidingAll || mainNode.uiNode.eduTab != EduTab.None || mainNode.windowCount > 0)
            return false;

        if (PopupManager.Instance.GetTopWindow() is ReviveWindow)
            return true;

        if (reviveObject is not { } offer)
            return false;

        reviveObject = null;
        runScope.Drop(nameof(reviveObject));
        PopupManager.Instance.ShowWindow(new ReviveWindow(offer));
        return true;
    }

    /// <summary>For an offer whose window was closed with all others. It comes again when the player is back.</summary>
    public void TakeBack(ReviveObject offer)
    {
        offer.pauseTime = false;
        Keep(offer);
        MainThread.Post(() => showReviveWindow()); // in the next frame, when it is known where he has been led
    }

    private void StandUp()
    {
        hero.triggerReset();
        enterBattleByOriginStatus();
    }

    private void startRevive()
    {
        mainNode.uiNode.tabChangeEvent += onEduTabChange;
        mainNode.windowCountChangeEvent += onWindowCountChange;
    }

    private void stopRevive()
    {
        mainNode.uiNode.tabChangeEvent -= onEduTabChange;
        mainNode.windowCountChangeEvent -= onWindowCountChange;
    }

    /// <summary>
    /// Lets an offer wait until the player looks at the battle. On the road it expires as usual while he is gone: a page that he has left open must
    /// not stop the fight for the whole night.
    /// </summary>
    private void Keep(ReviveObject offer)
    {
        reviveObject = offer;
        runScope.Fresh(nameof(reviveObject)).EveryFrame(dt =>
        {
            if (isNormalBattle && Input.IdleSeconds > Absence)
                offer.update(dt);
        });
    }

    private void onEduTabChange(EduTab previousTab, EduTab curTab) => showReviveWindow();

    private void onWindowCountChange() => showReviveWindow();

    private void tryShowReviveWindow()
    {
        if (!showReviveWindow())
            Toast.Show("阿宅挑战失败了，快回关卡看看吧！");
    }

    private void runBattleFailAnimeAction()
    {
        WaitFor(LongestDeparture);
        mainNode.battleUINode.timeOutLabel.Visible = false;
        unitMgr.deleteUnitsByDirty(UnitGroup.FoeBullet);
        triggerBattleFail();
    }

    /// <summary>Ends the wait for foes who do not leave: one who was about to go may have called others.</summary>
    private void updateBattleFailAnime(float dt) => GoOn(dt, BattleStatus.Fail);

    private void runBattleFailAction()
    {
        battleStatusObject.Clock.Length = 1 / 3f; // since the defeat: the foes may have taken longer to leave
        if (CanReviveHero || CanAddTime)
            revivePauseGame = true;
        else
            ClearFoes();
    }

    private void updateBattleFail(float dt)
    {
        if (_stopBattleDirty)
            return;

        if (CanReviveHero)
        {
            battleStatus = BattleStatus.Revive;
        }
        else if (CanAddTime)
        {
            battleStatus = BattleStatus.TimeOutRevive;
        }
        else if (battleStatusObject.Clock.Passed(dt))
        {
            stageObj.loseBattle();
        }
    }

    private void leaveBattleFailAction(BattleStatus next)
    {
        if (next is not (BattleStatus.Revive or BattleStatus.TimeOutRevive))
            revivePauseGame = false;
    }

    private void runBattleRevive() => OfferRevive(stageObj.reviveType);

    private void runBattleTimeOutRevive() => OfferRevive(ReviveType.Limit);

    private void leaveBattleRevivecAction(BattleStatus next)
    {
        revivePauseGame = false;
        runScope.Drop(nameof(reviveObject));
    }

    private void OfferRevive(ReviveType reviveType)
    {
        var offer = new ReviveObject { mainNode = mainNode, reviveType = reviveType };
        offer.start();
        Keep(offer);
        tryShowReviveWindow();
    }

    /// <summary>Whether a fallen foe's parts are still to come.</summary>
    private static bool IsFallingApart(Unit foe) => foe is Foe { canSplitWhenDeath: true, otherData.statDeath: false };

    private bool AnyFoeStays()
    {
        foreach (var foe in unitMgr.activeEnemies())
        {
            if (!foe.deleteLater && !foe.pushLater)
                return true;
        }

        return false;
    }
}
