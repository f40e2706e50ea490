namespace Game.Battle;

/// <summary>
/// The washerman keeps his distance while swords rain down: he follows a hero who runs, and backs away from one who comes.
/// </summary>
public sealed class Foe95Attack5 : Foe95BaseRainAttack
{
    private FoeRelativeType doing;

    public override void prepare()
    {
        doing = FoeRelativeType.None;
        enemy.removeLinearVelocity();
        base.prepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeAttackStatus.Over)
            enemy.removeLinearVelocity();
        else
            doing = KeepDistance(doing, config.range);
    }
}
