using Game.Tests.Battle;
using static Game.Tests.Meta.BoutResult;
using static Game.Tests.Meta.BoutSetting;

namespace Game.Tests.Meta;

/// <summary>The settings of a bout. By default the hero fights by hand, with fists and at full health.</summary>
[Flags]
public enum BoutSetting
{
    Plain = 0,
    Sword = 1,
    Blade = 2,
    Stick = 4,
    Danger = 8,
    Wounded = 16,
    Auto = 32,

    /// <summary>The hero waits between his strikes, long enough to charge them.</summary>
    Patient = 64,

    /// <summary>The foes die at once, and the bout goes on with the next wave.</summary>
    NextWave = 128,

    /// <summary>The hero also knows a book of each family of shots, and one that stuns.</summary>
    Shots = 256,

    /// <summary>An early stage, whose foes can be knocked off the field.</summary>
    Rabble = 512,

    /// <summary>The book has its highest level, because it acts too rarely at the first.</summary>
    Mastered = 1024,
}

/// <summary>The results that are counted in a bout.</summary>
public enum BoutResult
{
    Damage, ShotDamage, CriticalShots, Marks, Launched, Kills, Repeats, ShotSize, Dodges, Spared, Healed, MaxHealth,
    Stunned, Locked, Slowed, Lying, GroundStrikes, Allies, AutoSelect,
}

/// <summary>
/// One long fight in which everything happens that can trigger a book: attacks, skills, throws, critical hits, hits on the hero,
/// dodges and steps back. A table says for each book which result must be higher with it than without.
/// </summary>
public abstract class BookBout : WeaponRange
{
    /// <summary>Most books show their effect in the first, short bout. The others are for books that wait for a chance.</summary>
    private static readonly Bout[] Bouts = [new(Seed: 7, Seconds: 12), new(8, 30), new(9, 30), new(10, 30), new(11, 30), new(12, 30)];

    private readonly Dictionary<(BoutSetting, Bout), List<double[]>> baselines = [];

    public static TheoryData<BoutSetting> Schools => [Plain, Sword, Blade, Stick];

    protected static List<(BoutResult Result, BoutSetting Setting, int[] Ids)> Table =>
    [
        (Damage, Plain, [9, 12, 13, 15, 16, 25, 26, 39, 40, 53, 57, 58, 59, 137, 138, 139]),
        (Damage, Plain, [157, 163, 164, 168, 176, 177, 178, 179, 200, 203, 205, 206, 208, 220]),
        (Damage, Sword, [34, 180, 181, 182, 214, 235, 237]),
        (Damage, Blade, [19, 20, 183, 184, 185, 223, 224, 226, 227]),
        (Damage, Stick, [186, 187, 188, 229, 232]),
        (Damage, Danger, [3, 10, 21, 27, 54, 61, 63, 66, 68, 134, 136, 146, 147, 169, 201]),
        (Damage, Danger | Stick, [231]),
        (Damage, Wounded, [38, 202, 241]),
        (Damage, Wounded | Stick, [238]),
        (Damage, Auto, [36, 133, 204]),
        (Damage, Patient, [37]),
        (Damage, Patient | Mastered, [31]),
        (Damage, NextWave, [8, 56]),
        (ShotDamage, Plain, [6, 7, 11, 30, 33, 43, 45, 46, 64, 65, 67, .. Range(75, 86), .. Range(99, 110)]),
        (ShotDamage, Plain, [114, 135, 141, 142, 143, 148, 149, 152, 153, 155, 159, 160, 170, 171, 172, 173]),
        (ShotDamage, Danger, [72, 73, .. Range(87, 98), 150]),
        (ShotDamage, NextWave, [2, 151]),
        (ShotDamage, NextWave | Sword, [17]),
        (ShotDamage, Shots, [116, .. Range(120, 127), 162]),
        (CriticalShots, Shots, [119, 156, 161]),
        (Marks, Sword, [14, 18, 74, 211, 212]),
        (Marks, Sword | Danger, [69, 70, 71, 165, 213]),
        (Marks, Sword | Shots, [128, 129, 130, 131, 174, 215]),
        (Marks, Sword | Shots | Wounded, [175]),
        (Launched, Plain, [41, 42, 44, 55, 140, 154, 158]),
        (Launched, Danger, [167]),
        (Kills, Rabble, [1]),
        (Kills, Mastered, [145]),
        (Kills, Danger | Mastered, [166]),
        (Repeats, Plain, [62]),
        (GroundStrikes, Auto, [35]),
        (ShotSize, Stick, [239, 240, 242]),
        (Dodges, Plain, [47, 132, 207]),
        (Dodges, Sword, [236]),
        (Dodges, Stick, [233]),
        (Dodges, Danger, [113]),
        (Dodges, Wounded, [112]),
        (Dodges, Auto, [111]),
        (Spared, Danger, [60]),
        (Spared, Danger | Wounded, [52]),
        (Spared, NextWave, [29]),
        (Healed, Wounded, [23]),
        (Healed, Wounded | NextWave, [22]),
        (MaxHealth, Plain, [24, 115, 144]),
        (Stunned, Plain, [28, 50]),
        (Lying, Plain, [4, 49, 51, 117]),
        (Lying, Danger, [118]),
        (Locked, Patient, [48]),
        (Slowed, Plain, [5]),
        (Allies, NextWave, [32]),
        (AutoSelect, Plain, [2000]),
    ];

    /// <summary>
    /// Each id in the school's rows raises its result, and leaves neither a skill nor a property when it is taken away.
    /// </summary>
    protected void ProveAll(
        BoutSetting school, List<(BoutResult Result, BoutSetting Setting, int[] Ids)> rows, Action<int> give, Action<int> takeAway)
    {
        Begin(school switch { Sword => 2300, Blade => 3300, Stick => 4300, _ => 1300 });
        SoundManager.setMusicMuted(true); // or each battle reads its music anew
        var idle = new List<string>();
        foreach (var (result, setting, ids) in rows.Where(row => (row.Setting & (Sword | Blade | Stick)) == school))
        {
            idle.AddRange(ids.Where(id => !Bouts.Any(bout => Raises(id, result, setting, bout))).Select(id => $"{result} with {id}"));

            // A repeated bout must end the same way; otherwise any book could pass by chance.
            Rematch(setting, Bouts[0]);
            Assert.Equal(baselines[(setting, Bouts[0])][29], Rounds(setting, Bouts[0]).ElementAt(29));
        }

        Assert.True(idle.Count == 0, $"Never rose: {string.Join(", ", idle)}.");

        bool Raises(int id, BoutResult result, BoutSetting setting, Bout bout)
        {
            if (!baselines.TryGetValue((setting, bout), out var without))
            {
                Rematch(setting, bout);
                without = baselines[(setting, bout)] = [.. Rounds(setting, bout)];
            }

            Rematch(setting, bout);
            var before = Traces();
            give(id);
            if (setting.HasFlag(Mastered))
                _ = Hero.getTechIns(id)?.data.upgradeLevel(9) ?? Hub.bookDataRoot.getData(id)!.upgradeLevel(9);
            var rises = Rounds(setting, bout).Zip(without).Any(round => round.First[(int)result] > round.Second[(int)result]);

            takeAway(id);
            Frames(1);
            Assert.False(Runs($"BookSkill{id}") || Runs($"TechSkill{id}"), $"A skill of {id} goes on.");
            Assert.Equal(before, Traces());
            return rises;
        }
    }

    protected static void Learn(int id)
    {
        Hub.unlockBook(id);
        Hub.gainBook(Hub.bookDataRoot.getData(id)!);
    }

    private static IEnumerable<int> Range(int first, int last) => Enumerable.Range(first, last - first + 1);

    /// <summary>
    /// Repeats the battle with a new hero in the running game, because a fresh game takes longer than the bout.
    /// </summary>
    private static void Rematch(BoutSetting setting, Bout bout)
    {
        foreach (var book in Hub.bookDataRoot.dataList)
            Hub.ungainBook(book);
        KeepAssets();
        Fight.forceStopBattle();
        Frames(1);
        Hub.chapterData!.updateParams(setting.HasFlag(Rabble) ? 7 : SamplePlayer.Mid.Stage);
        RandomSync._randomSharedInstance = new Random(bout.Seed);
        Main.startMainBattle();
        Fight.autoAttacking = true;
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay && Hero.findNearestTarget() is { } foe
            && Vector2.Distance(foe.footCenter, Hero.footCenter) < 3);

        if (setting.HasFlag(Shots))
            Array.ForEach([75, 79, 83, 28], Learn);
        Fight.autoAttacking = setting.HasFlag(Auto);
        Hero.setPropertyValue(BattleProperty.CritChance, "bout", 0.3);
        Hero.setPropertyValue(BattleProperty.SkillCritChance, "bout", 0.5);
        Hero.setPropertyValue(BattleProperty.Dodge, "bout", 0.1, source: BattlePropertySource.Education);
    }

    /// <summary>Keeps packages and figures loaded, so that the next battle need not read them again.</summary>
    private static void KeepAssets()
    {
        foreach (var package in CachePoolManager.Pools[CacheManager.UIPackagePool].ToList())
            CacheManager.AddPackage(package.Name);
        foreach (var figure in CachePoolManager.Pools[CacheManager.SkeletonDataAssetPool].ToList())
            CacheManager.AddSkeletonDataAsset(figure.Name);
    }

    /// <summary>Fights as long as the caller asks for results: the counts after each tenth of a second.</summary>
    private IEnumerable<double[]> Rounds(BoutSetting setting, Bout bout)
    {
        var counts = Enum.GetValues<BoutResult>().ToDictionary(static result => result, static _ => 0.0);
        using var scope = new Scope();
        Count(scope, counts);
        if (setting.HasFlag(Danger))
            Fight.warningAreaObjs.Add(new() { unit = Hero, range = 100, pos = Hero.footCenter, sourceUnitGroup = UnitGroup.Foe });
        if (setting.HasFlag(NextWave))
            EndWave(setting);

        for (var tenth = 0; tenth < bout.Seconds * 10; tenth++)
        {
            Provoke(setting, tenth);
            var foes = Foes();
            Spar(0.09f);
            counts[Marks] += foes.Sum(static foe => foe.signObj?.count ?? 0);
            counts[Stunned] += foes.Count(static foe => foe.isStun);
            counts[Locked] += foes.Count(static foe => foe.isLock);
            counts[Lying] += foes.Count(static foe => foe.isDaodi);
            counts[Slowed] += foes.Count(static foe => foe.getProperty(BattleProperty.SpeedRate) < 1);
            counts[MaxHealth] = Hero.ins.maxHealth;
            counts[Allies] = Hero.unitMgr.activeUnits(UnitGroup.Hero).ToList().Count;
            counts[AutoSelect] = Fight.stageObj.canAutoSelect ? 1 : 0;
            yield return [.. counts.Values];
        }
    }

    private static List<Foe> Foes() => [.. Hero.unitMgr.activeEnemies().OfType<Foe>()];

    private static void Count(Scope scope, Dictionary<BoutResult, double> counts)
    {
        scope.Listen(Hero, it =>
        {
            it.hurtUnitEvent += hit =>
            {
                var byBook = hit.bulletInstanceData?.config.id is >= 20000 and < 30000;
                counts[Damage] -= hit.realChange;
                counts[GroundStrikes] += hit.normal ? Hero.daodiAtkRate - 1 : 0;
                counts[Kills] += hit.targetUnit.active ? 0 : 1;
                counts[ShotDamage] -= byBook ? hit.realChange : 0;
                counts[CriticalShots] += byBook && hit.critical ? 1 : 0;
            };
            it.triggerEnemyHitflyAction += done => counts[Launched] += done.hitflyEnemys.Count + done.effectTargets.Count;
            it.eSkillTriggerOverAction += (_, byOther) => counts[Repeats] += byOther ? 1 : 0;
            it.createBulletByEquipmentSkillAction += (_, shot) => counts[ShotSize] += shot.scale - 1;
            it.triggerDodgeEvent += (_, _) => counts[Dodges]++;
            it.hurtEvent += hit => counts[Spared] += hit.isDodging || hit.tag != "bout" ? 0 : hit.realChange - hit.change;
        });
        scope.Listen(Hero.ins, it => it.cureSuccAction += (health, _) => counts[Healed] += health);
    }

    private static void Provoke(BoutSetting setting, int tenth)
    {
        if (Hero.findNearestTarget() is not { } foe)
            return;

        new UnitHurtParameters { sourceUnit = foe, targetUnit = Hero, change = -10, tag = "bout" }.hurt();
        SetHealth(setting);
        if (tenth % 70 == 69)
            Hero.triggerBackStart();
        if (!setting.HasFlag(Auto) && tenth % (setting.HasFlag(Patient) ? 24 : 2) == 0)
            Hero.enterAttackState(foe.footCenter.X > Hero.footCenter.X ? 1 : -1, auto: false);
    }

    private static void SetHealth(BoutSetting setting) =>
        Hero.ins.setCurrentHealth(Hero.ins.maxHealth * (setting.HasFlag(Wounded) ? 0.24 : 1));

    /// <summary>Lets the foes die one by one, so that the last ones can still be hit by what the first ones triggered.</summary>
    protected static void EndWave(BoutSetting setting)
    {
        while (Fight.battleStatus == BattleStatus.WaveStay)
        {
            SetHealth(setting);
            if (Foes().FirstOrDefault() is { } foe)
            {
                Hero.addSignToUnit(foe, 1);
                new UnitHurtParameters { sourceUnit = Hero, targetUnit = foe, change = -1e12, force = true }.hurt();
            }

            Play(0.3f);
        }

        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
    }

    private sealed record Bout(int Seed, int Seconds);
}
