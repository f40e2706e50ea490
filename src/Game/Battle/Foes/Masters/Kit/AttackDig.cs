namespace Game.Battle;

/// <summary>A way below the ground within an attack, as steps of a routine: sink, tunnel, surface.</summary>
public sealed class AttackDig(FoeBaseAttack attack)
{
    private readonly FoeBurrow burrow = new(attack.enemy);

    private Foe Enemy => attack.enemy;

    /// <returns>Seconds until it is below the ground; none for a foe that is hidden already.</returns>
    public float Sink() => Enemy.isHidden ? 0 : burrow.DigIn();

    /// <summary>Earth flies up, and from now on mounds rise behind the foe.</summary>
    public void StartTrail()
    {
        attack.ThrowUpEarth();
        burrow.StartTrail();
    }

    /// <summary>Straight to a place, as near as the field allows, in a given time.</summary>
    public AttackStep Tunnel(Vector2 to, float seconds)
    {
        var (from, end, elapsed) = (Enemy.footCenter, Enemy.getMovePosition(to), 0f);
        return Steer(seconds, dt => Enemy.footCenter = Vector2.Lerp(from, end, Math.Min((elapsed += dt) / seconds, 1)));
    }

    /// <summary>The attack moves the foe itself in each frame; the trail follows.</summary>
    public AttackStep Steer(float seconds, Action<float> move, Func<bool>? isThere = null) => new(seconds, dt =>
    {
        move(dt);
        burrow.UpdateTrail(dt);
    }, isThere);

    public void StopTrail() => burrow.StopTrail();

    /// <summary>Bursts out where it is, looking at its target.</summary>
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
