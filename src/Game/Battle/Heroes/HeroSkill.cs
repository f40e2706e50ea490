/*
 * Runs a weapon-skill strike as a timed sequence of phases. DidEnter looks for a target and starts
 * Phase.Anime, Update moves on when PhaseLength has passed, and Phase.Over asks the machine for
 * HeroHold. The damage runs beside it: the figure's strike beat triggers hitflyObject, which calls
 * back Strike for foes and OnFinished at the end, where the skill takes effect.
 */
using Engine.Figures;
using Game.Battle.EquipmentSkills;
using Game.Battle.Foes;

namespace Game.Battle.Heroes;

/// <summary>A strike with a skill of his weapon. It throws foes into the air, and then the skill does its work.</summary>
public sealed class HeroSkill : HeroBaseAttack
{
    private Phase phase;
    private float elapsed;
    private bool canStopESkill;

    /// <summary>
    /// The order is used: Update goes on with phase + 1, and canEnterNextAttack and
    /// IsValidNextState compare with &gt;=.
    /// </summary>
    private enum Phase
    {
        None,
        Anime,
        AnimeOver,
        NextOver,
        Over,
    }

    public HeroHitflyObject hitflyObject { get; private set; } = null!;

    public override string stateType => nameof(HeroSkill);

    public override CheckNextStateType checkNextStateType => CheckNextStateType.Unvalid;

    public override bool canEnterNextAttack => phase >= Phase.AnimeOver;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        unvalidNextStates.UnionWith([HeroCharge, HeroCharge2]);
        // Made and hooked once in Init, since hooks added at each entry would pile up and hurt a
        // foe several times.
        hitflyObject = new HeroHitflyObject();
        hitflyObject.hitoutEnemyAction += Strike;
        hitflyObject.hitflyEnemyAction += Strike;
        hitflyObject.triggerHitflyFinishAction += OnFinished;
    }

    public override bool IsValidNextState(State? next) => phase >= Phase.NextOver || base.IsValidNextState(next);

    public override void DidEnter(State? previous)
    {
        // The base copies currentESkill from the hero, so it has to run before the skill is
        // started below.
        base.DidEnter(previous);
        canStopESkill = false;
        hitflyObject.startWithUnit(hero);
        findMoveTarget();
        hero.reloadAtkAniName();
        Sound = skinIns.config.skinOther?.sound.GetValueOrDefault(hero.atkAniIndex);
        playAttackSound();
        if (currentESkill != null)
        {
            currentESkill.sourceUnitInWarning = battleObject.inWarningArea(hero);
            hero.triggerESkillStart(currentESkill);
        }

        Enter(Phase.Anime);
        hero.chargeObj?.prepareEndCharge();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (phase is Phase.None or Phase.Over)
            return;

        elapsed += dt;
        if (elapsed >= PhaseLength)
            Enter(phase + 1);
    }

    public override void WillExit(State? next, bool disposed)
    {
        hero.chargeObj?.endCharge(false);
        hitflyObject.stop();
        phase = Phase.None;
        if (canStopESkill && currentESkill != null)
            hero.triggerESkillStop(currentESkill);
        currentESkill = null;
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name == StrikeBeat)
            hitflyObject.triggerHitfly();
    }

    protected override UnitHurtParameters getHurtParameters(int hurtType = -1)
    {
        var hit = base.getHurtParameters(hurtType);
        // Goes over the hero's ordinary crit values, which the base has filled in.
        hit.updateCritChanceByReplace(hero.skillCritChance);
        hit.updateCritDamageRate(hero.skillCritDamageRate);
        return hit;
    }

    private void Enter(Phase next)
    {
        phase = next;
        elapsed = 0;
        switch (next)
        {
            case Phase.Anime:
                StartMoving();
                // If playAnime returns 1 with an aniDelay of 0.6 and an overDelay of 0.1, the
                // phases last 0.6, 0.1 and the remaining 0.3 seconds.
                hero.currentAttackDelay = hero.playAnime(Hero.Numbered("atk", hero.atkAniIndex), false);
                Take(hero.aniDelay);
                break;

            case Phase.AnimeOver:
                StopMoving();
                Take(hero.overDelay);
                // An overDelay of 0 would otherwise cost a frame, as Update enters one phase at a
                // time.
                if (PhaseLength <= 0)
                    Enter(Phase.NextOver);
                break;

            case Phase.NextOver:
                PhaseLength = hero.currentAttackDelay;
                break;

            case Phase.Over:
                machine.TryEnter(HeroHold);
                break;
        }
    }

    private void Take(float seconds)
    {
        PhaseLength = seconds;
        hero.currentAttackDelay -= seconds;
    }

    /// <summary>
    /// Goes straight to changeHealthWithTarget, so a thrown foe gets neither the repulse nor the
    /// attack events of triggerDamageWithSource.
    /// </summary>
    private void Strike(Foe foe) => changeHealthWithTarget(foe, HitflyRate, 0, 0, UnitHurtType.Hitfly, hero.weaponSource);

    private void OnFinished(ESkillEffectParameters done)
    {
        canStopESkill = true;
        if (currentESkill is { } skill)
        {
            hero.triggerEnemyHitflyAction?.Invoke(done);
            hero.triggerESkillEffect(skill, done);
            hero.triggerESkillStop(skill);
            // Cleared so that WillExit does not stop the same skill again.
            currentESkill = null;
        }

        if (hero.hitflyAnimeCount > 0 && done.enemy is { } first)
            ShowLanding(first);
    }
}
