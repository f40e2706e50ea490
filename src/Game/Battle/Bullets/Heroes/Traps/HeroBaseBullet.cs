namespace Game.Battle;

/// <summary>A bullet of the hero that can mark the ground. The mark is removed with the bullet.</summary>
public class HeroBaseBullet : HeroSkillBullet
{
    public UnitWarningObject warningObject { get; private set; } = null!;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        warningObject = new UnitWarningObject { unit = this };
        warningObject.start();
        Scope.Defer(warningObject.stop);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        warningObject.update(dt);
    }
}
