/*
 * Offers short entry points on the player's state that mostly fix one argument, such as a resource
 * or energy id, and pass the call on to the general method or to the data object concerned. The
 * methods that change abilities, suits or costumes let the object change itself first and save
 * only if it reports a change. Abilities follow the chapters from startAbility until stopAbility.
 * The equipment table is built at its first use and then kept, with a list, perhaps an empty one,
 * for each type and quality from 0 to the maximum.
 */
using Messages;

namespace Game.State;

partial class EducationData
{
    public EnergyData? normalEnergyData => energyData(Energy.Normal);

    public int totalNormalEnergy => totalEnergy(Energy.Normal);

    /// <summary>All equipment that can be worn, by its type and the quality of a new piece.</summary>
    public Dictionary<int, Dictionary<int, List<EquipmentConfig>>> equipmentConfigsByTypeAndQuality => field ??=
        Enumerable.Range(0, EquipmentSlot.Max + 1).ToDictionary(static type => type, type =>
            Enumerable.Range(0, EquipmentQuality.Max + 1).ToDictionary(static stars => stars, stars =>
                equipmentConfigRoot.configs.Values.Where(kind => kind.type == type && kind.quality.id == stars).ToList()));

    public double totalInternalForce => resourceCount(Resource.InternalForce);

    public double totalShowContribution => resourceShowCount(Resource.Contribution);

    /// <summary>Starts unlocking abilities with chapters. Not called by <see cref="EducationData"/> itself.</summary>
    public void startAbility()
    {
        // Needs chapterObj to be set. A second call without stopAbility in between would subscribe
        // the handler twice.
        chapterObj!.dataRoot.unlockChapterAction += unlockChapterAction;
        // The event only reports later unlocks, so one call by hand covers the chapter the player
        // is already in. The 0 has no effect, as the handler ignores its argument.
        unlockChapterAction(0);
    }

    /// <summary>
    /// Unsubscribes from the data root that chapterObj holds now, so it has to run before
    /// chapterObj is replaced. Without a chapterObj it does nothing.
    /// </summary>
    public void stopAbility() => chapterObj?.dataRoot.unlockChapterAction -= unlockChapterAction;

    /// <summary>
    /// The view runs first, and its result decides whether the abilities are saved.
    /// </summary>
    public void viewAbility(AbilityData abilityData) => SaveIf(abilityData.view(), saveAbility);

    public void setAbilityNewAnimePlayed(AbilityData abilityData) => SaveIf(abilityData.playNewAnime(), saveAbility);

    /// <summary>
    /// Takes only books with a normal unlock, whose index is then read as the number of resets
    /// needed.
    /// </summary>
    public List<BookData> getBookDatasByReset(int resetCount) =>
        bookDataRoot.dataList.FindAll(book => book.config.unlock.isNormal && book.config.unlock.index == resetCount);

    public List<BookData> getBookDatasByCurReset() => getBookDatasByReset(resetCount);

    /// <summary>
    /// The books that one more reset brings: after 2 resets, those with index 3, without the
    /// earlier ones.
    /// </summary>
    public List<BookData> getBookDatasByNextReset() => getBookDatasByReset(resetCount + 1);

    public void saveSect() => addCacheData("sect");

    /// <summary>
    /// 0 if the mode has no chapter object or no current chapter data.
    /// </summary>
    public int getCurrentChapterStage(ChapterMode chapterMode) => getChapterObject(chapterMode)?.currentChapterData?.stage ?? 0;

    public int getCurrentChapter(ChapterMode chapterMode) => getChapterObject(chapterMode)?.currentChapter ?? 0;

    public EquipmentConfig? getEquipmentByChestPool(ChestPoolConfig pool) => Opener.getEquipmentByChestPool(pool);

    public EnergyAddData? energyAddData(int id) => energyData(id)?.add;

    /// <summary>
    /// Never negative: a cost of 5 with 3 energy lacks 2, and a cost of 3 with 5 energy lacks 0.
    /// </summary>
    public double getEnergyLackCount(int id, int cost) => Math.Max(0, cost - totalEnergy(id));

    public int addEnergy(int id, int count, string source = "") => addEnergyCount(id, count, source);

    /// <summary>
    /// Null if either the equipment id or the piece's own id is unknown.
    /// </summary>
    public EquipmentInstance? getEquipmentInstance(int id, int insId) => equipmentDataRoot.getData(id)?.instances.GetValueOrDefault(insId);

    public List<EquipmentInstance> getEquipmentInstancesBySame(EquipmentInstance instance) => EquipmentRaising.Copies(instance);

    /// <summary>Doesn't link the piece to the slot, so the slot keeps it even if it is removed or worn.</summary>
    public void setEquipMergeDataInstance(EquipMergeMaterialData data, EquipmentInstance? instance) => data.setSelectedInstance(instance);

    public void modifySuitSettingName(HeroSuitSettingData setting, string name) => SaveIf(setting.modifyName(name), saveHero);

    /// <summary>
    /// The honor rate raises this limit: 1000 with a rate of 0.2 gives 1200. The offline limit
    /// below ignores the rate.
    /// </summary>
    public double getMaxBreakthroughHonor() => honorDataRoot.curConfig.maxByBreakthrough * (1 + stGetHonorRate);

    public double getMaxOfflineHonor() => honorDataRoot.curConfig.maxByOffline;

    /// <summary>Gives a title until the end of the ranking's season.</summary>
    public void unlockTitleByRank(PlayerTitleData title) => unlockTitle(title, getRankTitleRemainTime());

    public PlayerTitleData? getTitleDataByTrialHDRankModel(int titleId, int titleTargetTime) =>
        getTitleDataByRankModel(titleId, titleTargetTime);

    public PlayerTitleData? getTitleDataByTrialHDRankModel(RankGetUserModel user) => getTitleDataByRankModel(user);

    public void addContribution(double count, RewardChannel? channel = null, bool temp = false) =>
        addResource(Resource.Contribution, count, channel, temp);

    public void costIron(double count, RewardChannel? channel = null) => costResource(Resource.Iron, count, channel);

    public bool checkContributionEnough(double cost, bool consideTempResource = false) =>
        checkResourceEnough(Resource.Contribution, cost, consideTempResource);

    public bool checkInternalForceEnough(double cost, bool consideTempResource = false) =>
        checkResourceEnough(Resource.InternalForce, cost, consideTempResource);

    public double getGemLackCount(double cost, bool consideTempResource = false) =>
        getResourceLackCount(Resource.Gem, cost, consideTempResource);

    public double getContributionLackCount(double cost, bool consideTempResource = false) =>
        getResourceLackCount(Resource.Contribution, cost, consideTempResource);

    public double getInternalForceLackCount(double cost, bool consideTempResource = false) =>
        getResourceLackCount(Resource.InternalForce, cost, consideTempResource);

    public void clearTempGem() => clearTempResource(Resource.Gem);

    public void clearTempContribution() => clearTempResource(Resource.Contribution);

    public void resetGold() => resetResource(Resource.Gold);

    public void resetGem() => resetResource(Resource.Gem);

    public void resetContribution() => resetResource(Resource.Contribution);

    public void upgradeTech(TechData techData, int level) => techData.upgradeLevel(level);

    public void resetAllTech() => techDataRoot.dataList.ForEach(static tech => tech.reset());

    public void removeVanity(VanityData vanity)
    {
        // A costume that the player doesn't own returns false here, so nothing is unequipped,
        // saved or announced.
        if (!vanity.remove())
            return;

        // Comes before the save and the event, so that both find the costume already taken off.
        unequipVanity(vanity);
        saveVanity();
        removeVanityEvent?.Invoke(vanity);
    }

    public void setVanityNewAnimePlayed(VanityData vanity) => SaveIf(vanity.playNewAnime(), saveVanity);

    /// <summary>
    /// Uses the current chapter data instead of the argument, which is why startAbility can pass 0.
    /// Without a current chapter no ability is unlocked.
    /// </summary>
    private void unlockChapterAction(int maxChapter)
    {
        if (chapterObj?.currentChapterData is { } current)
            unlockAbilityByChapter(current);
    }

    public BookConfigRoot bookConfigRoot => BookDataHandler.Instance.configRoot;

    /// <summary>
    /// Adds the energy of a tea break. Doesn't check the daily limit: the caller does, with
    /// <see cref="EnergyAddData.hasRemainAdsCount"/>.
    /// </summary>
    public void addEnergyByAddData(int id)
    {
        // An unknown energy id adds nothing and uses up none of the daily views.
        if (energyData(id) is not { } energy)
            return;

        addEnergyCount(id, energy.add.config.count);
        // Counts this use towards the daily limit, which the caller reads before the next one.
        addAdsCountByEnergyData(energy);
    }

    public MindConfigRoot mindConfigRoot => MindDataHandler.Instance.configRoot;

    public RecordConfigRoot recordConfigRoot => RecordDataHandler.Instance.configRoot;

    public void statWQSLD(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.WQSLD);

    public void statMPFB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.MPFB);

    public VanityConfigRoot vanityConfigRoot => VanityDataHandler.Instance.configRoot;
}
