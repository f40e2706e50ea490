/*
 * Binds each placeholder of a skill's description to a function that supplies its number. Describe
 * covers the skill's own values, then adds those of its first bullet, partly through
 * DescribeBullet, and of its second, where they are configured. The local functions at its end
 * choose between the owned skill and the bare config. Placeholders that use none of them show the
 * configured value, even for an owned skill.
 */
namespace Game.Meta;

/// <summary>Fills the placeholders in the description of a weapon's skill.</summary>
internal static class EquipmentSkillText
{
    /// <param name="owned">The player's skill, with its level and smithing; null for the numbers of a new weapon.</param>
    public static DescObject Describe(EquipmentSkillConfig skill, EquipmentSkillInstance? owned)
    {
        // An owned skill's numbers can change with level and smithing, so its text is refreshed;
        // otherwise only the config is read. Products are taken before formatting: a rate of 0.8
        // with triggerCount 3 and eventAtkCount 2 makes 4.8, which is 480%.
        var text = new DescObject(skill.desc, refreshResult: owned != null)
            .Whole("[triggerCount]", () => skill.triggerCount)
            .Whole("[triggerNum]", () => skill.triggerNum)
            .Number("[value]", () => skill.value)
            .Percent("[probability]", () => skill.probability)
            .Percent("[attackRate]", Rate)
            .Percent("[attackRate*triggerCount]", () => Rate() * skill.triggerCount)
            .Percent("[attackRate*triggerCount*eventAtkCount]", () => Rate() * skill.triggerCount * skill.eventAtkCount)
            .Percent("[totalAttackRate]", AllHits)
            .Number("[duration]", () => skill.duration)
            .Number("[range]", () => skill.bulletConfig?.range ?? skill.range)
            .Number("[mul]", () => Math.Round(Mul(), 4))
            .Percent("[mul%]", Mul)
            .Whole("[count]", () => skill.count)
            .Whole("[count1]", () => skill.count1)
            .Whole("[extraSignCount1]", () => skill.count1)
            .Whole("[count2]", () => skill.count2)
            .Big("[count1Mp]", () => skill.count1)
            .Big("[count1Mp*mul]", () => Mul() * skill.count1)
            .Percent("[rate]", () => skill.rate)
            .Percent("[rate1]", () => skill.rate1)
            .Percent("[rate1*level]", () => skill.rate1 * Levels())
            .Whole("[level]", () => owned?.level ?? 1)
            .Number("[timeInterval]", () => skill.interval)
            .Number("[timeInterval1]", () => skill.interval1);

        if (skill.bulletConfig is { } bullet)
        {
            // Levels is handed over as a function, not as a value, so the dropout's rate uses the
            // level at the time it is read.
            DescribeBullet(text, bullet, Levels)
                .Percent("[attackRate1]", SecondBulletRate)
                .Percent("[attackRate1WithBullet1]", SecondRate)
                .Percent("[attackRate1*triggerCount]", () => SecondBulletRate() * skill.triggerCount)
                .Percent("[attackRate1WithBullet1*triggerCount]", () => SecondRate() * skill.triggerCount)
                .Percent("[attackRate*count]", () => Rate() * skill.count)
                .Whole("[signCount*triggerCount]", () => bullet.signCount * skill.triggerCount);
        }

        if (skill.bullet1Config is { } second)
        {
            text.Whole("[signCount1]", () => second.signCount)
                .Whole("[bulletCount1]", () => second.bulletCount)
                .Percent("[attackRate1*count1]", () => SecondBulletRate() * skill.count1);
        }

        return text;

        double Rate() => owned?.attackRateWithBullet ?? skill.attackRateWithBullet;

        double SecondBulletRate() => owned?.attackRateWithBullet1 ?? skill.attackRateWithBullet1;

        // Grows with the level's attackRate1, whereas SecondBulletRate grows with its attackRate.
        // If both configured rates are 0.5, an attackRate of 0.2 makes that one 0.6, and an
        // attackRate1 of 0.4 makes this one 0.7.
        double SecondRate() => owned?.attackRate1WithBullet1 ?? skill.attackRate1WithBullet1;

        // finalMul adds smithing before it applies the level's share: (2 + 0.5) * (1 + 0.2) = 3.
        // It is a float, and the rounding at [mul] drops the stray digits of its conversion to
        // double.
        double Mul() => owned?.finalMul ?? skill.mul;

        // A factor, not the level's number: an attackRate share of 0.5 gives 1.5, and without an
        // owned skill it is 1.
        double Levels() => 1 + (owned?.upgradeData.attackRate ?? 0);

        // An owned skill is summed hit by hit, so that each rate includes the level's factor.
        double AllHits() => owned == null
            ? skill.attackRates.Sum()
            : Enumerable.Range(0, skill.attackRates.Count).Sum(owned.attackRateWithBulletByIndex);
    }

    /// <param name="levels">What the skill's level makes of its damage, as a factor.</param>
    private static DescObject DescribeBullet(DescObject text, BulletConfig bullet, Func<double> levels)
    {
        if (bullet.dropout is { } dropout)
        {
            text.Whole("[dropoutSignCount]", () => dropout.signCount)
                .Percent("[dropoutSignRate]", () => dropout.signRate)
                .Percent("[dropoutAttackRate]", () => dropout.attackRate * levels());
        }

        return text.Whole("[signCount]", () => bullet.signCount)
            .Percent("[signRate]", () => bullet.signRate)
            .Number("[stunTime]", () => bullet.lockTime)
            .Number("[interval]", () => bullet.interval)
            .Number("[time]", () => bullet.time)
            .Percent("[critChance]", () => bullet.critChance)
            .Number("[critDamageRate]", () => bullet.critDamageRate)
            .Whole("[bulletCount]", () => bullet.bulletCount)
            .Number("[bulletInterval]", () => bullet.bulletInterval)
            .Number("[prepareTime]", () => bullet.prepareTime)
            .Percent("[bulletValue]", () => bullet.value);
    }
}
