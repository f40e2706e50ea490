namespace Game.Battle;

/// <summary>The bullets that an attack has shot since it began.</summary>
public sealed class AttackShots(FoeBaseAttack attack)
{
    private readonly List<Bullet> shot = [];

    public int Made => shot.Count;

    /// <summary>The bullets that are still on the field.</summary>
    public IEnumerable<Bullet> Out => shot.Where(static bullet => bullet.active);

    /// <summary>1 when the foe stands right of its target, else -1: mirrors offsets that are written for a foe on the right.</summary>
    public int Side => attack.attackTarget?.footCenter.X > attack.enemy.footCenter.X ? -1 : 1;

    /// <summary>Where the target stands; without a target, where the foe stands.</summary>
    public Vector2 TargetFoot => (attack.attackTarget ?? attack.enemy).footCenter;

    /// <summary>As <see cref="Side"/>, but a foe at the very x of its target counts as left of it.</summary>
    public int OwnSide => attack.enemy.footCenter.X > TargetFoot.X ? 1 : -1;

    /// <summary>The place of the bone "shoot" in the foe's skeleton.</summary>
    public Vector2 Hand => attack.enemyNode.getShootPos(attack.enemy.parentNode);

    /// <summary>The target's place; if that is out of reach, the farthest place on the way there.</summary>
    public Vector2 TargetWithin(float reach)
    {
        var way = TargetFoot - attack.enemy.footCenter;
        return way.Length() > reach ? attack.enemy.footCenter + Vector2.Normalize(way) * reach : TargetFoot;
    }

    /// <summary>The place, at the target's height, where the group to which the foe belongs is nearest to the target.</summary>
    /// <returns>The direction is 1 when the target is on the group's right.</returns>
    public (Vector2 Place, int Direction) FrontOfCompany()
    {
        var own = attack.enemy.footCenter.X;
        List<float> places = [.. (attack.enemy.mainFoe?.avatarFoes.Array ?? []).Select(static foe => foe.footCenter.X).DefaultIfEmpty(own)];
        return places.Average() < TargetFoot.X
            ? (TargetFoot with { X = Math.Max(places.Max(), own) }, 1)
            : (TargetFoot with { X = Math.Min(places.Min(), own) }, -1);
    }

    /// <summary>Puts one bullet at a place, with the attack's damage rate, stun and damage over time.</summary>
    /// <param name="fill">Sets further values of the shot.</param>
    public Bullet? Put(BulletConfig con, Vector2 place, Action<BulletInstanceData>? fill = null)
    {
        var data = attack.createBulletInstance(con, place, attack.attackRate);
        if (con.sa == "eft_ammo_1") // this figure's animations are numbered
            data.ani += "1";
        fill?.Invoke(data);
        var bullet = attack.enemy.createBullet(data);
        if (bullet != null)
            shot.Add(bullet);
        return bullet;
    }

    public Bullet? Fly(BulletConfig con, Vector2 from, LocusData way, Action<BulletInstanceData>? fill = null) => Put(con, from, data =>
    {
        data.locus = way;
        fill?.Invoke(data);
    });

    /// <summary>Throws a bullet in an arc from the foe's hand.</summary>
    public Bullet? Lob(BulletConfig con, Vector2 to, Action<BulletInstanceData>? fill = null) =>
        Fly(con, Hand, FoeShots.Lob(con, Hand, to), fill);

    /// <summary>
    /// Shoots one group of bullets after the other around the target. Each group draws its kind of bullet, and takes aim anew.
    /// </summary>
    /// <param name="turns">The bullets are mirrored with the group.</param>
    public IEnumerable<AttackStep> Groups(
        Foe66Attack4BulletGroupConfig groups, int count, List<BulletConfig?> bullets, bool turns = false)
    {
        foreach (var group in groups.Draw(count))
        {
            var (con, origin, side) = (bullets.getRandomOne()!, TargetFoot, Side);
            yield return AttackStep.Series(
                group.pos.Count, group.interval,
                index =>
                {
                    var bullet = Put(con, origin + group.pos[index] * new Vector2(side, 1));
                    if (turns)
                        bullet?.fixAngle(side > 0 ? MathF.PI : 0);
                });
            yield return groups.interval;
        }
    }

    /// <summary>Removes the bullets that so far only mark the ground.</summary>
    public void TakeBackPending() => Remove(static bullet => bullet is FoeBaseBullet { IsPending: true });

    public void RemoveAll() => Remove(static _ => true);

    internal void Forget() => shot.Clear();

    private void Remove(Func<Bullet, bool> which)
    {
        foreach (var bullet in Out.Where(which))
            bullet.deleteDirty();
    }
}
