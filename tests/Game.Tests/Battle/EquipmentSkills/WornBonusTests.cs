/*
 * Measures what each worn bonus does by setting off a fixed series of hits, dodges, signs, leaps
 * and waves and comparing the numbers. The constructor prepares a battle with a locked foe, empty
 * slots and no skills. Each test then hands its rows to Try or TryAffix, which dress the hero,
 * silence all but the tested skill with KeepOnly and collect results with Provoke. Judge compares
 * the lists by position, so Provoke must add its results in the same order each time. Faults are
 * gathered and reported together at the end by AssertNoFaults.
 */
namespace Game.Tests.Battle;

/// <summary>
/// Every cap, affix, smith skill, set and costume cap of the content that responds to hits, dodges or shots. The battle stands
/// still, and the same events are triggered with the bonus, without it, and after its item was taken off.
/// </summary>
public sealed class WornBonusTests : SkillBench
{
    private const int StickWave = 441101, Leap = 1206001;

    /// <summary>
    /// Collected instead of thrown, so that one run names all failing rows.
    /// </summary>
    private readonly List<string> faults = [];
    /// <summary>
    /// One line for each judged bonus, in the order of the tests; it becomes the ledger's text.
    /// </summary>
    private readonly List<string> told = [];
    /// <summary>
    /// One piece for each item id, reused for the whole test. Its smithing therefore lasts from one
    /// try to the next and has to be reset.
    /// </summary>
    private readonly Dictionary<int, EquipmentInstance> pieces = [];
    /// <summary>
    /// The last weapon skills that KeepOnly found before it removed them. Provoke still asks them
    /// for their shots, although they no longer run.
    /// </summary>
    private List<EquipmentSkill> weaponSkills = [];
    private Foe foe = null!;

    /// <summary>
    /// xUnit creates the class anew for each test, so each starts from its own battle. The slots
    /// are emptied before the remaining skills are removed, and the random source is replaced last,
    /// because Begin sets its own.
    /// </summary>
    public WornBonusTests()
    {
        Begin(2200);
        PlayUntil(() => Hero.findNearestTarget() is { } first
            && Hero.findNearestTarget(new IgnoreObject { ignoreUnits = [first] }) != null);
        foe = Hero.findNearestTarget()!;
        foe.enterLockState(99);
        Fight.addWarningArea(foe, FoeRangeType.circle, 100, UnitWarningFollowType.Unit, default);
        for (var slot = EquipmentSlot.Weapon; slot <= EquipmentSlot.Max; slot++)
            Hub.setSuitSlot(Hub.heroData.suitData!, slot, null);
        foreach (var skill in Hero.skillManager.getAllSkills(all: true).ToList())
            Hero.removeSkillBySkill(skill);
        RandomSync._randomSharedInstance = new AlwaysLucky();
    }

    private static IEnumerable<EquipmentConfig> Items => EquipmentDataHandler.Instance.configRoot!.configList;

    [Fact]
    public void Every_cap_strengthens_the_hero_while_its_item_is_worn()
    {
        // TryAffix reads the first cap of such an item, so one without caps would break it.
        Assert.DoesNotContain(Items, static item => item.isAcc && item.caps.Count == 0);
        foreach (var item in Items)
        {
            foreach (var cap in item.caps.Where(static cap => !WeaponSkillCapTests.NeedsWeaponSkill(cap.className!)))
                Try($"EquipmentCap{cap.id}", () => Piece(item).caps.Find(own => own.config == cap)!.desc, () => Wear(item), () => TakeOff(item));
        }

        AssertNoFaults("caps");
    }

    [Fact]
    public void Every_set_strengthens_the_hero_from_its_third_piece_on()
    {
        foreach (var set in EquipmentSuitDataHandler.Instance.configRoot!.configList)
        {
            // Needs sets of at least three pieces. Only the third is taken off within a try, which
            // shows that the bonus ends with two pieces left; the other two come off afterwards.
            var three = set.equipmentCons[..3];
            Try(
                $"EquipmentSuitSkill{set.id}", () => EquipmentSuitDataHandler.Instance.configRoot.skills[set.id].localizedDesc,
                () => three.ForEach(Wear), () => TakeOff(three[2]));
            three.ForEach(TakeOff);
        }

        AssertNoFaults("sets");
    }

    [Fact]
    public void Every_cap_of_a_costume_strengthens_the_hero_while_he_wears_it()
    {
        foreach (var costume in Hub.vanityDataRoot!.dataList)
        {
            Hub.gainVanity(costume);
            // The costume's caps are tried with a weapon of its own school in hand.
            HoldWeaponOf(costume.config.weaponType);
            foreach (var cap in costume.config.Caps)
                Try($"VanityCap{cap.id}", () => cap.actualDesc, () => Hub.equipVanity(costume), () => Hub.unequipVanity(costume));
        }

        AssertNoFaults("costumes");
    }

    [Fact]
    public void Every_smith_skill_and_affix_strengthens_the_hero_until_the_smithing_is_reset()
    {
        // Holds the configs of skills and affixes alike. Several items can share one, and Add
        // returns false for the second, so each is tried once.
        HashSet<object> tried = [];
        foreach (var item in Items.Where(static item => item.smithConfig != null))
        {
            var smith = Piece(item).smith!;
            if (tried.Add(smith.skill.config))
                Try(
                    $"EquipmentSmithSkill{item.id}_{smith.skill.id}", () => Piece(item).smith!.skill.desc, () => Forge(item),
                    () => TakeOff(item));

            foreach (var place in smith.levelList)
            {
                foreach (var affix in place.abilityList.Where(affix => tried.Add(affix.config)))
                    TryAffix(item, place, affix);
            }
        }

        var tables = EquipmentDataHandler.Instance.configRoot!;
        AssertNoFaults("smithing");
        // The reverse check: a row in the tables that no item offers was never tried, and its id
        // shows up here.
        Assert.Empty(tables.smithAbilitys.Values.Where(affix => !tried.Contains(affix)).Select(static affix => affix.id));
        Assert.Empty(tables.smithSkills.Values.Where(skill => !tried.Contains(skill)).Select(static skill => skill.id));
    }

    [Fact]
    public void Another_loadout_losing_its_weapon_leaves_the_caps_on()
    {
        Wear(Items.First(static item => item.id == 15141));
        var before = Hero.getProperty(BattleProperty.NormalDamageRate);
        // The second loadout is not the one that the hero wears, so its weapon must not touch his
        // caps.
        var other = Hub.heroData.suitList[1];
        Hub.setSuitSlot(other, EquipmentSlot.Weapon, Hub.addEquipmentInstance(3100, "test"));
        Hub.setSuitSlot(other, EquipmentSlot.Weapon, null);
        // Without this check, equal values could both be zero and would show nothing.
        Assert.True(before > 0);
        Assert.Equal(before, Hero.getProperty(BattleProperty.NormalDamageRate));
    }

    [Fact]
    public void No_description_has_a_gap_or_a_zero()
    {
        var caps = Items.Where(static item => item.caps.Count > 0).SelectMany(item => Piece(item).caps).ToList();
        string[] texts =
        [
            .. caps.SelectMany(static cap => (string[])[cap.desc, cap.config.localizedDesc]),
            .. caps.SelectMany(static cap => cap.upgradeDescObjs ?? []).Select(static step => step.getResult()),
            .. EquipmentSuitDataHandler.Instance.configRoot!.skills.Values.Select(static bonus => bonus.localizedDesc),
            .. Hub.vanityDataRoot!.dataList.SelectMany(static costume => costume.config.Caps)
                .Select(static cap => cap.actualDesc),
        ];
        // Finds a placeholder left in brackets, and a zero between tags: "]0%[" and "]0.00~" are
        // caught, "]0.5%[" is not.
        Assert.DoesNotContain(texts, static text =>
            System.Text.RegularExpressions.Regex.IsMatch(text, @"\[\w+\]|\]0(\.0+)?%?[\[~]"));
    }

    /// <param name="says">The description that the player reads.</param>
    private void Try(string tag, Func<string> says, Action putOn, Action takeOff)
    {
        // The first of three rounds wears the item with all skills stopped. Its plain properties
        // are thus in both lists, and only the row itself makes the difference.
        putOn();
        KeepOnly(null);
        var without = Provoke();
        takeOff();

        putOn();
        KeepOnly(tag);
        Judge(tag, says(), without, Provoke());
        takeOff();
        if (Running.Exists(skill => skill.tag == tag))
            faults.Add($"{tag} outlasts its item");

        // The third round repeats the first. A value that differs now was changed by the bonus and
        // not given back.
        putOn();
        KeepOnly(null);
        if (!Provoke().SequenceEqual(without))
            faults.Add($"{tag} leaves something behind");
        takeOff();
    }

    /// <summary>
    /// Many affixes work through the piece's own numbers, so the comparison is with the piece that was not smithed.
    /// </summary>
    private void TryAffix(EquipmentConfig item, EquipmentSmithLevelInstance place, EquipmentSmithAbilityInstance affix)
    {
        var tag = $"EquipmentSmithAbility{item.id}_{place.config.level}_{affix.id}";
        var piece = Piece(item);
        // An earlier affix may have left the shared piece smithed.
        piece.resetSmith();
        var without = Measured();

        // The piece is raised to the top level and all places are cleared, so that the rolled
        // affix is the only one on it.
        piece.upgradeSmith(EquipmentSmith.MaxLevel);
        piece.smith!.levelList.ForEach(static other => other.resetCId());
        // Rolls the place until it shows the wanted affix. This needs draws that vary, hence a
        // seeded source for the loop, which ends only if the place can offer that affix.
        for (RandomSync._randomSharedInstance = new Random(1); place.cId != affix.id;)
            place.setCId(0);
        // Back to the source of the first measurement, so that both have the same draws.
        RandomSync._randomSharedInstance = new AlwaysLucky();
        piece.reloadProperties();
        Judge(tag, affix.localizedDesc, without, Measured());

        piece.resetSmith();
        if (!Measured().SequenceEqual(without))
            faults.Add($"{tag} leaves something behind");

        List<(string What, double Value)> Measured()
        {
            Wear(item);
            // An accessory keeps its first cap as well, in both measurements, so an affix that
            // works through the cap has something to change.
            KeepOnly(tag, item.isAcc ? $"EquipmentCap{item.caps[0].id}" : null);
            var result = Provoke();
            TakeOff(item);
            return result;
        }
    }

    /// <summary>Also compares what each bonus does with `worn.txt`.</summary>
    private void AssertNoFaults(string kind)
    {
        Assert.True(faults.Count == 0, string.Join("\n", faults));
        var ledger = new Ledger("Game.Tests/Battle/EquipmentSkills/worn.txt");
        ledger.Note(kind, told);
        ledger.Compare(isAll: false);
    }

    private void Judge(string tag, string says, List<(string What, double Value)> without, List<(string What, double Value)> with)
    {
        // One higher value is enough, and falling values are no fault. Zip pairs by position, not
        // by name.
        if (!with.Zip(without).Any(static pair => pair.First.Value > pair.Second.Value))
            faults.Add($"{tag} raises nothing");
        told.Add($"{tag} {Changes.Plain(says)}: {Changes.Between(without, with)}");
    }

    /// <summary>Dodges, strikes, wounds, signs, leaps and stick waves in a danger mark, against a locked foe.</summary>
    /// <returns>What came of them, and the hero's properties.</returns>
    private List<(string What, double Value)> Provoke()
    {
        using var scope = new Scope();
        List<(string What, double Value)> results = [];
        var (signs, leaps) = (0, 0.0);
        // Clears what the previous run left on the foe, which would otherwise count in this one.
        foe.clearDot();
        foe.clearSign();
        scope.Listen(foe, it => it.addSignAction += (_, _, count, _) => signs += count);
        scope.Listen(Hero, it =>
        {
            it.hurtUnitEvent += hit => Hero.addSignToUnit(hit.targetUnit, 10, SignSource.Atk);
            // Weighs each leap by its number of jumps: an attack of 10 with a count of 3 adds 30.
            it.createTSBulletAction += shot => leaps += shot.actualAttack * shot.catapult!.count;
        });

        for (var round = 0; round < 8; round++)
        {
            var blow = new UnitHurtParameters { sourceUnit = foe, targetUnit = Hero, change = -1, force = true };
            blow.hurt();
            Hero.triggerDodge(blow, new DodgeData());
            Hero.addSignToUnit(foe, 10, SignSource.Dodge);
            Hero.addDotsToUnit(foe, Hero.curWeaponData?.dotObjs(Hero), 1, DotSource.Skill);
            // Even rounds have a critical chance of 0 and odd ones of 1, so four strikes of each
            // kind are made.
            var strike = Hit(UnitHurtType.Normal, UnitHurtSource.Normal, critChance: round % 2);
            Hero.createTSBullet(foe, BulletDataHandler.Find(Leap)!, 1, strike);
        }

        Hit(UnitHurtType.Hitfly, UnitHurtSource.Normal);
        Hit(UnitHurtType.Skill, UnitHurtSource.FG);
        // All eight waves exist before the skills are updated, so a bonus that depends on their
        // number can see them together.
        var waves = Enumerable.Range(0, 8).Select(_ => SendWave()).ToList();
        Running.ForEach(static skill => skill.update(0.01f));
        results.AddRange(waves.Select(static wave => ("wave", wave.finalFgDamageRate)));
        results.AddRange(waves.Select(static wave => ("critical wave", wave.critData!.critDamageRate)));
        // Leaves the first wave alone in the air. Its rate is read again below, after more than a
        // second of skill time.
        foreach (var other in Hero.unitMgr.heroBullets.OfType<Bullet>().Where(shot => shot.instanceData != waves[0]).ToList())
            other.deleteNow();
        Running.ForEach(static skill => skill.update(1.01f)); // what counts them does so once a second
        results.Add(("the last wave", waves[0].finalFgDamageRate));
        // No bullet may be left to count in the next run.
        Hero.unitMgr.deleteUnits(UnitGroup.HeroBullet);

        foreach (var skill in weaponSkills)
        {
            // The weapon skills are stopped and cause no events, so the caps and affixes are told
            // directly that one took effect.
            Running.OfType<VanityCap>().ToList().ForEach(cap => cap.skillEffectEvent(skill, new() { effectTargets = [foe] }));
            Running.OfType<EquipmentSmithAbility>().ToList().ForEach(affix => affix.skillEffectEvent(skill, new()));
            results.Add(("wounds of a skill", skill.weaponDots?.Values.Sum(static dot => dot.attackRate) ?? 0));
            results.Add(($"shot of skill {skill.skillOrder}", skill.createBulletInstance(BulletDataHandler.Find(StickWave)!, default).attackRate));
        }

        results.AddRange(("signs", signs), ("leaps", leaps), ("wounds", foe.dotObjList.Sum(static dot => dot.createObjs.Count)));
        // With no handler attached the call gives null, which counts as 0, so the list keeps its
        // length.
        results.Add(("more wounds", Hero.triggerDotBySkill35006Func?.Invoke() ?? 0));
        results.AddRange(Hero.getPropertySnapShot().Select(static property => (property.Key, property.Value)));
        // Rounding keeps tiny differences in floating point from looking like a leftover when two
        // lists are compared.
        return results.ConvertAll(static result => (result.What, Math.Round(result.Value, 4)));

        UnitHurtParameters Hit(UnitHurtType type, UnitHurtSource source, double critChance = 0)
        {
            var crit = new CritData { critChance = critChance, critDamageRate = 2 };
            // A base change of -1 makes the result a plain factor: a real change of -1.5 is noted
            // as 1.5.
            var hit = new UnitHurtParameters(type) { sourceUnit = Hero, targetUnit = foe, baseChange = -1, change = -1 };
            hit.critData = crit;
            hit.addHurtSource(source);
            hit.hurt();
            // Both are healed after each hit, so nobody dies and the next hit meets the same
            // health.
            foe.healthIns.setCurrentHealth(foe.healthIns.maxHealth);
            Hero.healthIns.setCurrentHealth(Hero.healthIns.maxHealth);
            results.Add(($"{(critChance > 0 ? "critical " : "")}{type}".ToLowerInvariant(), -hit.realChange));
            return hit;
        }
    }

    /// <summary>
    /// A new list at each call, which lets callers remove skills from the hero while they walk
    /// through it.
    /// </summary>
    private static List<Skill> Running => [.. Hero.skillManager.getAllSkills(all: true).Where(static skill => !skill.stopped)];

    private static BulletInstanceData SendWave()
    {
        // The wave gets its own critical data, which Provoke reads later without a null check.
        var wave = new BulletInstanceData(BulletDataHandler.Find(StickWave)!, Hero);
        (wave.critData, wave.locus) = (new CritData(), new LocusData());
        Hero.createBullet(wave);
        return wave;
    }

    /// <summary>
    /// Stops everything else. The weapon's skills are stopped too, and only asked for the shots that they would make.
    /// </summary>
    private void KeepOnly(params string?[]? tags)
    {
        // Must run before the removal below. If no weapon skill is running, the earlier ones are
        // kept.
        if (Running.OfType<EquipmentSkill>().ToList() is { Count: > 0 } fresh)
            weaponSkills = fresh;
        // A null argument is a null array here, not an array with a null in it, and then no skill
        // is spared.
        foreach (var skill in Running.Where(skill => tags?.Contains(skill.tag) != true))
            Hero.removeSkillBySkill(skill);
    }

    private void Forge(EquipmentConfig item)
    {
        // Try puts the piece on three times, so each time it is taken back to the start before it
        // is raised to level 1.
        Piece(item).resetSmith();
        Piece(item).upgradeSmith(1);
        Wear(item);
    }

    private EquipmentInstance Piece(EquipmentConfig item) =>
        pieces.TryGetValue(item.id, out var piece) ? piece : pieces[item.id] = Hub.addEquipmentInstance(item.id, "test")!;

    private void Wear(EquipmentConfig item)
    {
        // Changes the weapon first if its school doesn't fit the item. HoldWeaponOf comes back
        // here with a weapon, for which the check is skipped, so this goes one level deep.
        if (!item.isWeapon && Hero.curWeaponData?.config.weaponType != item.showWeaponCategory)
            HoldWeaponOf(item.showWeaponCategory);
        Hub.setSuitSlot(Hub.heroData.suitData!, item.type, Piece(item));
    }

    /// <summary>
    /// A school of 2 gives item 2200; a number above the stick's falls back to the stick.
    /// </summary>
    private void HoldWeaponOf(int school) =>
        Wear(Items.First(item => item.id == Math.Min(school, WeaponCategory.Stick) * 1000 + 200));

    /// <summary>
    /// Plays no time afterwards, so the battle stays as it was between two measurements.
    /// </summary>
    private static void TakeOff(EquipmentConfig item) => Hub.setSuitSlot(Hub.heroData.suitData!, item.type, null);
}
