namespace Game.Tests.Battle;

/// <summary>A fight that never ends: the foes of one wave are healed in every frame, and nothing hurts the hero.</summary>
public abstract class WeaponRange : SkillBench
{
    /// <summary>A foe's health, in attacks of the hero.</summary>
    private const double Toughness = 150;

    protected void EnterRange(int item)
    {
        Begin(item);
        Hero.invincibleCount++;
    }

    /// <param name="chiefOnly">Leaves out the helpers of a chief, who fall as usual.</param>
    /// <returns>The health that the foes lost, whoever took it, in attacks of the hero.</returns>
    protected static double Spar(float seconds, bool chiefOnly = false, int framesPerSecond = 60)
    {
        var lost = 0.0;
        for (var frame = 0; frame < seconds * framesPerSecond; frame++)
        {
            var foes = Hero.unitMgr.activeEnemies().OfType<Foe>().Where(foe => foe.isBoss || !chiefOnly).Select(static foe => foe.healthIns).ToList();
            foreach (var foe in foes)
            {
                foe.healthObj.maxObj.setRate("range", 1);
                foe.healthObj.maxObj.setRate("range", Toughness * Hero.ins.attack / foe.maxHealth);
                foe.healthObj.reset();
            }

            Play(1.0 / framesPerSecond, framesPerSecond);
            lost += foes.Sum(static foe => foe.maxHealth - foe.currentHealth) / Hero.ins.attack;
        }

        return lost;
    }
}
