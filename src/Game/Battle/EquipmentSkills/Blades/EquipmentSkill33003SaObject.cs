namespace Game.Battle;

/// <summary>The flash in the field where a slash of <see cref="EquipmentSkill33003"/> starts.</summary>
public sealed class EquipmentSkill33003SaObject
{
    private readonly PhaseClock clock = new();
    private readonly Scope scope = new();

    /// <param name="release">Called at the animation's beat, when the slash leaves.</param>
    public EquipmentSkill33003SaObject(Hero hero, Vector2 place, float scaleX, Action release)
    {
        var sa = hero.AddEffect("eft_skill_13", SortingLayer.UnitEffect, place, hero.battleScene.effectNode)!;
        sa.scaleX = scaleX;
        scope.Defer(sa.removeFromParent);
        scope.Listen(sa.state, it => it.EventReached += (_, _, happened) =>
        {
            if (happened.Name == "event.atk.trigger")
                release();
        });
        clock.Length = sa.setAnimation("skill1", false);
    }

    public bool over { get; private set; }

    public void update(float dt)
    {
        if (clock.Passed(dt))
            stop();
    }

    public void stop()
    {
        over = true;
        scope.Dispose();
    }
}
