namespace Game.Battle;

/// <summary>The impatient master steps back from the hero for a series of cuts.</summary>
public sealed class Foe27Attack2 : Foe27BaseComboAttack
{
    private float _targetRadian;

    public override void FoeMoveObject_UpdateStay(float dt) =>
        enemy.updateLinearVelocity(config.speed, _targetRadian, fixAngle: false);

    protected override float TakePlace()
    {
        _targetRadian = Shots.OwnSide > 0 ? 0 : MathF.PI;
        return enemy.playBackAnime();
    }
}
