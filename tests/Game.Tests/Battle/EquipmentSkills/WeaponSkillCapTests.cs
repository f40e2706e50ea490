/*
 * Proves the caps that act through a weapon skill, with one small subclass for each school. The
 * test collects the school's rows, and Prove runs KeepFiring once without the cap and once with
 * it. KeepFiring strips the hero down to the skills that the cap's text names and recharges the
 * first of them by hand, while the handlers from Watch add up one number in the field measured.
 * Prove reads that field after the firing, so KeepFiring must reset it at its start.
 */
using System.Text.RegularExpressions;

namespace Game.Tests.Battle;

/// <summary>The caps that need their own weapon's skill, in the real fight. Each is judged by what only it can change.</summary>
public abstract class WeaponSkillCapTests(int school) : WeaponRange
{
    /// <summary>
    /// These count as needing a weapon skill by name, before the base class is looked at.
    /// </summary>
    private static readonly string[] OfAnySlot =
    [
        nameof(EquipmentCapByFistCap1), nameof(EquipmentCapByBladeCap2), nameof(EquipmentCapByBladeCap3),
        nameof(EquipmentCapByStickCap2),
    ];

    /// <summary>
    /// Written by the handlers of Watch and read by Prove after KeepFiring has returned; zero
    /// seconds are played in between.
    /// </summary>
    private double measured;

    /// <summary>
    /// WornBonusTests tries just the caps for which this is false, so a cap belongs to one of the
    /// two suites.
    /// </summary>
    public static bool NeedsWeaponSkill(string className) =>
        OfAnySlot.Contains(className) || ClassNames.Find(className)!.IsAssignableTo(typeof(WeaponSkillCap));

    [Fact]
    public void Each_cap_changes_the_skill_of_its_weapon()
    {
        // A school of 2 begins with item 2200.
        Begin(school * 1000 + 200);
        var rows = EquipmentDataHandler.Instance.configRoot!.configList.Where(item => item.weaponType == school)
            .SelectMany(static item => item.caps.Select(cap => (Item: item.id, Cap: cap.id, Class: cap.className!, Text: cap.desc!)))
            .Where(static row => NeedsWeaponSkill(row.Class)).ToList();
        Assert.NotEmpty(rows);
        Assert.All(rows, row =>
            Prove(row.Item, $"EquipmentCap{row.Cap}", () => KeepFiring(row.Class, SkillsIn(row.Text)), seconds: 0, () => measured));
    }

    /// <summary>The skills that the cap's text names: the one that it changes and, if it fires one afterwards, that one.</summary>
    private static (int First, int Next) SkillsIn(string text)
    {
        // The last character of each match is the digit: a text with 技能3 and then 技能1 gives 3 and
        // 1.
        var named = Regex.Matches(text, @"技能(\d)").Select(static name => name.Value[^1] - '0').ToList();
        var first = text.StartsWith("圈内", StringComparison.Ordinal) ? 2 : named.FirstOrDefault(1);
        // Without a repeat or a second named skill this is 0, so no further slot is kept.
        return (first, text.Contains("再放一次", StringComparison.Ordinal) ? first : named.ElementAtOrDefault(1));
    }

    private void KeepFiring(string className, (int First, int Next) named)
    {
        // Serves only for the type tests here and in Watch; it is not attached to the hero.
        var cap = Activator.CreateInstance(ClassNames.Find(className)!)!;
        var slot = named.First;
        using var scope = new Scope();
        measured = 0;
        RandomSync._randomSharedInstance = new AlwaysLucky();
        Hero.clearEquipmentAbility();
        Hero.invincibleCount++;
        scope.Listen(Hero, hero => Watch(hero, cap, named.Next));
        if (cap is EquipmentCapByFistCap1)
            Fight.addWarningArea(Hero, FoeRangeType.circle, 100, UnitWarningFollowType.Unit, default, UnitGroup.Foe);

        var skills = Hero.skillManager.getAllSkills(all: true).OfType<EquipmentSkill>().ToList();
        var skill = skills.First(skill => skill.skillOrder == slot);
        // What stays is the skill under test and the one that it may set off, so no other slot
        // adds to the number.
        foreach (var other in skills.Where(other => other != skill && other.skillOrder != named.Next))
            Hero.removeSkillBySkill(other);

        // A chain needs time for both series to end before the next charge.
        var (steps, between) = cap is EquipmentCapByPropertyAndTriggerSkill ? (96, 16) : (96, 1);
        // At least 16 steps (4 s) are played, then more until something was measured, at most 96
        // (24 s). A run in which nothing happens therefore takes the full time.
        for (var step = 0; step < steps && (step < 16 || measured == 0); step++)
        {
            Hero.findNearestTarget()?.addSign(count: 2);
            // Skips the charge, but only from Prepare, so a skill in another status is not cut
            // short.
            if (step % between == 0 && skill.status == EquipmentSkillStatus.Prepare)
                skill.status = EquipmentSkillStatus.Stay;
            Spar(0.25f);
        }
    }

    private void Watch(Hero hero, object cap, int next)
    {
        switch (cap)
        {
            case EquipmentCapByPropertyAndTriggerSkill:
                hero.eSkillTriggerOverAction += (skill, byOther) => measured += byOther && skill.skillOrder == next ? 1 : 0;
                break;
            case EquipmentCapByPropertyAndExtraDamage or EquipmentCapByBladeESkill1Cap2:
                hero.calRealChangeFinshByHurtParametersAction += hit => measured += hit.originRealChange - hit.realChange;
                break;
            case EquipmentCapBySwordESkill1Cap1 or EquipmentCapBySwordESkill3Cap2:
                hero.addSignToUnitAction += (_, _, count, source) => measured += source == SignSource.None ? count : 0;
                break;
            case EquipmentCapBySwordESkill3Cap1:
                // Keeps the first positive rate instead of a sum, so the number of bursts doesn't
                // matter.
                hero.createJQYBBulletAction += (_, burst) => measured = measured > 0 ? measured : burst.attackRate;
                break;
            case EquipmentCapByStickCap2:
                hero.createFgBulletAction += wave => measured += wave.equipmentSkill == null ? 1 : 0;
                break;
            case SignShotCap or EquipmentCapBySwordESkill2Cap1:
                // Takes the second argument, the count that was asked for, where the sword caps
                // above take the third.
                hero.addSignToUnitAction += (_, asked, _, source) => measured += source == SignSource.EquipmentSkill ? asked : 0;
                break;
            case WoundingShotCap:
                hero.addDotsToUnitAction += (_, _) => measured++;
                break;
            case StunningShotCap or LargerShotCap or EquipmentCapByFistCap1 or EquipmentCapByBladeESkill2Cap1:
                // A scale of 1 adds nothing. A shot with a stun of 0.5, a scale of 1.2 and one
                // wound adds 0.5 + 0.2 + 1 = 1.7.
                hero.createBulletByEquipmentSkillAction += (_, shot) =>
                    measured += shot.stunTime + shot.scale - 1 + shot.dotCount;
                break;
            default:
                hero.hurtUnitEvent += hit => measured += hit.rate;
                break;
        }
    }
}

public sealed class FistSkillCapTests() : WeaponSkillCapTests(WeaponCategory.Fist);

public sealed class SwordSkillCapTests() : WeaponSkillCapTests(WeaponCategory.Sword);

public sealed class BladeSkillCapTests() : WeaponSkillCapTests(WeaponCategory.Blade);

public sealed class StickSkillCapTests() : WeaponSkillCapTests(WeaponCategory.Stick);
