namespace Game.Battle;

/// <summary>Moves a foe below the ground during an attack, as steps of a routine: sink, tunnel, surface.</summary>
public sealed class AttackDig(FoeBaseAttack attack)
{
    private readonly FoeBurrow burrow = new(attack.enemy);

    private Foe Enemy => attack.enemy;

    /// <returns>Seconds until the foe is below the ground; 0 for a foe that is hidden already.</returns>
    public float Sink() => Enemy.isHidden ? 0 : burrow.DigIn();

    /// <summary>Shows earth flying up, and begins the trail of mounds behind the foe.</summary>
    public void StartTrail()
    {
        attack.ThrowUpEarth();
        burrow.StartTrail();
    }

    /// <summary>Moves the foe straight to a place, as near as the field allows, in a given time.</summary>
    public AttackStep Tunnel(Vector2 to, float seconds)
    {
        var (from, end, elapsed) = (Enemy.footCenter, Enemy.getMovePosition(to), 0f);
        return Steer(seconds, dt => Enemy.footCenter = Vector2.Lerp(from, end, Math.Min((elapsed += dt) / seconds, 1)));
    }

    /// <summary>The attack itself moves the foe in each frame, and the trail follows.</summary>
    public AttackStep Steer(float seconds, Action<float> move, Func<bool>? isThere = null) => new(seconds, dt =>
    {
        move(dt);
        burrow.UpdateTrail(dt);
    }, isThere);

    public void StopTrail() => burrow.StopTrail();

    /// <summary>Brings the foe out where it is, and turns it to its target.</summary>
    /// <returns>Seconds that this takes.</returns>
    public float Surface()
    {
        StopTrail();
        attack.ThrowUpEarth();
        GameSoundManager.playSFX("SkillSlam", 1);
        Enemy.removeLinearVelocity();
        Enemy.resetDirection();
        Enemy.opacity = 1;
        Enemy.hiddenByState = Enemy.hideUIByState = false;
        return Enemy.playAppearAnime();
    }
}
