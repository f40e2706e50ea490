/*
 * Runs a jump attack in phases through skillStatus. prepare() enters Prepare, which hides the foe
 * and plays the jump; Stay puts it near its target and plays the landing; Over ends the state. The
 * first two actions set _delay, and Update counts _currentDelay up to it before moving on. The foe
 * is shown again by an animation event or on exit.
 */
using System.Numerics;
using Engine.Figures;
using Game.Core;

namespace Game.Battle.Foes.Attacks;

/// <summary>The foe jumps off the field and lands near its target. The landing is the blow.</summary>
public class FoeBlinkAttack1 : FoeAttack
{
    private FoeBlinkAttack1Status _skillStatus;

    public new FoeBlinkAttack1Config config => (FoeBlinkAttack1Config)base.config;

    public FoeBlinkAttack1Status skillStatus
    {
        get => _skillStatus;
        set
        {
            if (_skillStatus == value)
                return;

            _skillStatus = value;
            _currentDelay = 0;
            switch (value)
            {
                case FoeBlinkAttack1Status.Prepare:
                    runBlinkPrepareAction();
                    break;
                case FoeBlinkAttack1Status.Stay:
                    runBlinkStayAction();
                    break;
                case FoeBlinkAttack1Status.Over:
                    runBlinkOverAction();
                    break;
            }
        }
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.checkResetDirection = false;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (_skillStatus is not (FoeBlinkAttack1Status.Prepare or FoeBlinkAttack1Status.Stay))
            return;

        _currentDelay += dt;
        // The increment goes through the setter and so runs the next phase's action; it relies on
        // the order of the enum's members.
        if (_currentDelay >= _delay)
            skillStatus++;
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            HideByState(false);
        enemy.otherData.blinkCount++;
        // Written past the setter, which ignores an unchanged value: after a break in Prepare, the
        // next prepare() would otherwise do nothing.
        _skillStatus = FoeBlinkAttack1Status.None;
        enemy.checkResetDirection = true;
        base.WillExit(next, disposed);
    }

    public override void prepare() => skillStatus = FoeBlinkAttack1Status.Prepare;

    public virtual void runBlinkPrepareAction()
    {
        HideByState(true);
        // The longer time counts: with disappearTime 1 and a jump of 0.6 seconds, the landing
        // starts after 1 second.
        _delay = Math.Max(config.disappearTime, enemy.playJump1Anime());
    }

    public virtual void runBlinkStayAction()
    {
        var offset = config.pos.getRandomOne();
        var target = (attackTarget ?? enemy).footCenter;
        var place = new Vector2(target.X + offset.X, offset.Y);
        // When getMovePosition would shift the place, the other side is taken: target X 5 and
        // offset 2 give 7, then 3. Y comes from the offset alone.
        if (!Vector2Convert.similar(enemy.getMovePosition(place), place, 0.001f))
            place.X = target.X - offset.X;
        enemy.footCenter = enemy.getMovePosition(place);
        _delay = enemy.playJump2Anime();
    }

    public virtual void runBlinkOverAction() => stateOver();

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name == "event.show.trigger")
            HideByState(false);
    }

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();
}

public enum FoeBlinkAttack1Status
{
    None,

    /// <summary>Jumps off.</summary>
    Prepare,

    /// <summary>Lands.</summary>
    Stay,

    Over,
}
