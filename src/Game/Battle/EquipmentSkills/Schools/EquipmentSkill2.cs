/*
 * Places an object at the hero's feet that plays its burst at once but hits only when the
 * animation reaches its trigger event. start subscribes to the animation's events, and stop ends
 * the subscription.
 */
namespace Game.Battle;

/// <summary>Second skill of fist weapons: a stamp that bursts the ground.</summary>
public class EquipmentSkill2 : EquipmentSkillByObjects
{
    protected override void Cast() => Place(new EquipmentSkill2Object { targetVec = hero.footCenter }, hero.footCenter);
}

public sealed class EquipmentSkill2Object : EquipmentSkillObject
{
    private const float DrawnRange = 5;

    private readonly Scope scope = new();

    public override void start()
    {
        var burst = Play("eft_skill_2", "skill2", SortingLayer.Ground, Range / DrawnRange);
        scope.Listen(burst?.state, it => it.EventReached += EftAnimationEvent);
        TapticEngine.TriggerLight();
        GameSoundManager.playSFX("FistHitFire");
    }

    /// <summary>
    /// The subscription goes first, so that no late event can hit from an object that is already
    /// stopping.
    /// </summary>
    public override void stop()
    {
        scope.Clear();
        base.stop();
    }

    private void EftAnimationEvent(Skeleton figure, AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == "event.atk.trigger")
            HitCone();
    }
}
