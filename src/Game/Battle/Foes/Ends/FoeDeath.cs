/*
 * Takes a killed foe through its phases. Setting status goes through Phase to EnterPhase, which
 * runs the action of the new phase. The full path is Prepare, Talk, Anime, Disappear, Over: the
 * dialogue's callback ends Talk, and Clock, checked in Update, ends Anime and Disappear. After
 * FoeHitOut only the last two phases are left, and a foe that stays down after FoeHitFly goes from
 * LieDownTalk to Disappear. Over removes the foe.
 */
namespace Game.Battle;

/// <summary>
/// The foe was killed: it speaks, falls, drops its rewards and fades out. One that lies on the ground already doesn't fall again.
/// </summary>
public class FoeDeath : FoeBaseEnd
{
    private const float FadeTime = 1 / 3f;

    public override string sourceStateType => Death;

    public override bool canMix => false;

    public override bool stopHurtAnime => true;

    public FoeDeathStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    /// <summary>
    /// Built on first use, because an initializer can't refer to the instance's own EnterPhase and
    /// Clock.
    /// </summary>
    private Phases<FoeDeathStatus> Phase => field ??= new(EnterPhase, Clock);

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.targetUnit?.skillManager.enemyEnterDeath(enemy);
        sa?.clearTracks();
        enemy.deathAction?.Invoke(enemy);
        CountEnd(death: true);
        battleObject.PlayInSight("FoeFall");
        if (enemy.isBoss)
        {
            FoeEffects.Defeat(enemy);
            battleObject.PlayInSight("FistHitGround");
        }

        // WillExit takes this one count back, so the two must stay paired.
        enemy.hideUICount++;
        enemy.ShedAll();
        // Comes last because it starts the phases. A FoeHitFly with exitWhenGetUp false gives
        // LieDownTalk; with true, or with no previous state, the foe starts at Prepare.
        status = previous switch
        {
            { stateType: FoeHitOut } => FoeDeathStatus.Disappear,
            { stateType: FoeHitFly } when !GetsUp(previous) => FoeDeathStatus.LieDownTalk,
            _ => FoeDeathStatus.Prepare,
        };
    }

    /// <summary>Only the phases of the death go on, not what all states do.</summary>
    public override void Update(float dt)
    {
        // Talk and LieDownTalk have no case here, since only their dialogue's callback moves them
        // on.
        switch (status)
        {
            case FoeDeathStatus.Prepare:
                updatePrepareAction(dt);
                break;
            case FoeDeathStatus.Anime:
                if (Clock.Passed(dt))
                    status = FoeDeathStatus.Disappear;
                break;
            case FoeDeathStatus.Disappear:
                if (FadeOut(dt))
                    status = FoeDeathStatus.Over;
                break;
        }
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            enemy.hideUICount--;
        Phase.Reset();
        base.WillExit(next, disposed);
    }

    public virtual void updatePrepareAction(float dt) { }

    /// <summary>
    /// Goes straight on to Talk. An override that waits instead must set the status itself later,
    /// for which updatePrepareAction is called during Prepare.
    /// </summary>
    public virtual void runPrepareAction() => status = FoeDeathStatus.Talk;

    public virtual void runTalkAction()
    {
        enemy.playHoldAnime();
        enemy.startDialogue(FoeDialogueKey.Dead, () => status = FoeDeathStatus.Anime);
    }

    /// <summary>
    /// Skips Anime, so a foe on the ground fades right after its words.
    /// </summary>
    public virtual void runLieDownTalkAction() => enemy.startDialogue(FoeDialogueKey.Dead, () => status = FoeDeathStatus.Disappear);

    public virtual void runDeathAction()
    {
        INodeAction.runDeadWeakShakeAction(battleScene.shakeContainer);
        enemy.hideShadow();
        sa?.state.ResetPose();
        // The clock gets the length that playDeathAnime returns, so Disappear follows when the
        // fall is over.
        Clock.Start(enemy.playDeathAnime());
    }

    public virtual void runDisappearAction()
    {
        LeaveBullet();
        // FadeOut reads its alpha from this clock: 0.1 of the 1/3 second gives a progress of 0.3
        // and an alpha of 0.7.
        Clock.Start(FadeTime);
        battleObject.collectStageResource(enemy, LeaveBattleType.Death);
    }

    public virtual void runOverAction() => Remove();

    /// <summary>
    /// A foe whose flight ends with getting up is standing again, so it falls in full.
    /// </summary>
    private static bool GetsUp(State hitFly) => hitFly is FoeHitFly { exitWhenGetUp: true };

    private void EnterPhase(FoeDeathStatus phase)
    {
        switch (phase)
        {
            case FoeDeathStatus.Prepare:
                runPrepareAction();
                break;
            case FoeDeathStatus.Talk:
                runTalkAction();
                break;
            case FoeDeathStatus.Anime:
                runDeathAction();
                break;
            case FoeDeathStatus.LieDownTalk:
                runLieDownTalkAction();
                break;
            case FoeDeathStatus.Disappear:
                runDisappearAction();
                break;
            case FoeDeathStatus.Over:
                runOverAction();
                break;
        }
    }

    /// <summary>Creates the shot that some foes leave when they die.</summary>
    private void LeaveBullet()
    {
        if (enemyData.deathConfig.bulletConfig is not { } bullet)
            return;

        var data = createBulletInstance(bullet, enemy.footCenter);
        data.stunTime = 1;
        unitMgr.createFoeBullet(data);
    }
}

public enum FoeDeathStatus
{
    None,
    Prepare,
    Talk,

    /// <summary>The foe falls.</summary>
    Anime,

    LieDownTalk,
    Disappear,
    Over,
}
