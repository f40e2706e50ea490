/*
 * Adds outside controls to the hero: jump animations, clearing of skills by tag, revival, changes
 * of figure and gender, and searches for foes. The searches share one ranking idea: a foe gets a
 * number, the lowest comes first, and a negated number turns the order round. The find methods
 * return foes from the battle, while the sort methods reorder a list that the caller owns. Changes
 * of looks set the new state first and raise their event last, so listeners see the finished
 * result.
 */
namespace Game.Battle;

partial class Hero
{
    // The three parts of a jump: up, through the air, and down.
    public float playJump1Anime() => playAnime("jump1", false);

    public float playJump2Anime() => playAnime("jump2", false);

    public float playJump5Anime() => playAnime("jump5", false);

    public void reloadHeroNode() => heroNode.reloadSa();

    public void triggerStun(Foe enemy) => triggerStunEvent?.Invoke(enemy);

    /// <summary>
    /// Compares with null-safe equality to true, so a hero without suit data simply contains
    /// nothing.
    /// </summary>
    public bool checkContainEquipment(EquipmentInstance instance) => ins.data.suitData?.equipments.ContainsValue(instance) == true;

    public void clearWeaponSkill()
    {
        // The tags say which skills to remove, so each set is emptied only after its removal. The
        // sets themselves stay in the dictionary for the next weapon.
        foreach (var tags in equipmentSkillTags.Values)
        {
            removeSkillsByTags(tags);
            tags.Clear();
        }
    }

    public void clearEquipmentAbility() => removeSkillByPrefix(AbilityTag);

    public void clearEquipmentCap() => removeSkillByPrefix(CapTag);

    public void clearEquipmentAtk() => removeSkillByPrefix(AtkTag);

    public void clearEquipmentSmith()
    {
        removeSkillByPrefix(SmithAbilityTag);
        removeSkillByPrefix(SmithSkillTag);
    }

    public bool isLongHun => isForm(HeroForm.LongHun);

    public void clearForm() => form = 0;

    public TechIns? removeTech(TechData data) => ins.removeTech(data);

    public BuffIns? getBuffIns(int key) => ins.getBuffIns(key);

    /// <param name="rate">The health that he gets, as a share of his maximum.</param>
    public void revive(double rate)
    {
        // Health comes back before the state changes, so the hero doesn't enter HeroHold with the
        // health he died with.
        ins.reset(new UnitInsParameters { healthRate = rate });
        stateMachine.TryEnter(State.HeroHold);
    }

    /// <param name="reloadSa">Also recreates the figure.</param>
    public void reloadSkinSa(bool reloadSa = true)
    {
        // The choice is made even without a reload; the figure on screen then stays as it is until
        // something recreates it.
        ChooseFigure();
        if (!reloadSa)
            return;

        heroNode.reloadSa();
        changeSaEvent?.Invoke();
    }

    public void changeMale() => ChangeGender(HeroGender.male);

    public void changeFemale() => ChangeGender(HeroGender.female);

    private void ChangeGender(string gender)
    {
        // Setting the same gender again is not a change and raises no event.
        if (this.gender == gender)
            return;

        this.gender = gender;
        changeGenderEvent?.Invoke();
    }

    public Foe? findFarestTarget(IgnoreObject? ignoreObj = null) => findFarestTarget(this, ignoreObj);

    public Foe? findFarestTarget(Unit unit, IgnoreObject? ignoreObj = null)
    {
        var distance = DistanceFrom(unit);
        // Negated distances put the farthest foe first: foes at 3 and 8 rank as -3 and -8. Bosses
        // are always preferred here, while the sort methods let ignoreObj decide that.
        return Best(Candidates(ignoreObj), bossFirst: true, foe => -distance(foe));
    }

    public List<Foe> findFrontTargetsByFaceDirection(float range, IgnoreObject? ignoreObj = null) =>
        findFrontTargets(faceDirection, range, ignoreObj);

    /// <summary>The foes that a strike with this range would hit.</summary>
    public List<Foe> findFrontTargets(float direction, float range, IgnoreObject? ignoreObj = null) => Fill(
        from foe in Active()
        where CanBeAttacked(foe, ignoreObj) && OnSide(foe, direction, ignoreObj) && inAttackRange(foe, range)
        select foe);

    public int getEnemyCount(IgnoreObject? ignoreObj = null) => Candidates(ignoreObj, known: true).Count();

    /// <summary>The direction of the side with foes, as one to face; random if there are foes on both sides or on none.</summary>
    public float getBalanceDirection()
    {
        var (left, right) = (findFrontTarget(1) != null, findFrontTarget(-1) != null);
        if (left != right)
            return left ? -1 : 1;

        return RandomSync.CCRANDOM_MINUS1_1 > 0 ? -1 : 1;
    }

    /// <summary>
    /// Only reorders the list; no foe is dropped, so the best match is simply at the front.
    /// </summary>
    public void sortListToFindNearestTarget(Unit unit, List<Foe> list, IgnoreObject? ignoreObj = null) =>
        Sort(list, ignoreObj, DistanceFrom(unit));

    public void sortListToFindFarestTarget(Unit unit, List<Foe> list, IgnoreObject? ignoreObj = null) =>
        Sort(list, ignoreObj, foe => -Vector2.Distance(foe.groundCenter, unit.groundCenter));

    /// <summary>
    /// Ranks by maximum health, so a wounded foe keeps its place.
    /// </summary>
    public void sortListToFindMinHealthTarget(List<Foe> list, IgnoreObject? ignoreObj = null) =>
        Sort(list, ignoreObj, static foe => foe.healthIns.maxHealth);

    public void sortListToFindMaxHealthTarget(List<Foe> list, IgnoreObject? ignoreObj = null) =>
        Sort(list, ignoreObj, static foe => -foe.healthIns.maxHealth);

    /// <summary>
    /// Sorts in place and ascending. The values are worked out anew in each comparison, so order
    /// must give a steady result during the sort; foes of equal worth may change places.
    /// </summary>
    private static void Sort(List<Foe> list, IgnoreObject? ignoreObj, Func<Foe, double> order) =>
        list.Sort((a, b) => Worth(a, BossFirst(ignoreObj), order).CompareTo(Worth(b, BossFirst(ignoreObj), order)));

    /// <summary>
    /// A striking skin without a melee part has a range of 0.
    /// </summary>
    public float range => StrikingSkin.melee?.Range ?? 0;
}
