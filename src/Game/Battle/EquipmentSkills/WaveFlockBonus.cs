namespace Game.Battle;

/// <summary>Raises the damage of the hero's stick waves while enough of them are in flight. Counts them once a second.</summary>
public sealed class WaveFlockBonus(HeroBaseSkill owner, Func<int> needed, Func<float> rate)
{
    private const float Interval = 1;

    private readonly List<BulletInstanceData> flying = [];
    private float sinceCount = Interval;

    public void CountSoon() => sinceCount = Interval;

    public void Update(float dt)
    {
        if ((sinceCount += dt) < Interval)
            return;

        sinceCount = 0;
        Withdraw();
        if (flying.Count < needed())
            return;

        foreach (var wave in flying)
            wave.addExtraFgDamageRate(owner.tag, rate());
    }

    public void Withdraw()
    {
        flying.Clear();
        foreach (var unit in owner.hero.unitMgr.activeHeroBullets())
        {
            if (unit is FGBullet wave)
                flying.Add(wave.instanceData);
        }

        foreach (var wave in flying)
            wave.removeExtraFgDamageRate(owner.tag);
    }
}
