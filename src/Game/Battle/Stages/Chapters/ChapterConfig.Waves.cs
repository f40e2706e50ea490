namespace Game.Battle;

/// <summary>
/// Which wave of foes a stage has. Stages made from templates get their waves when one of them is first asked for: new foes at
/// some positions, and at the others random ones of those that the player may meet by then. They keep them for as long as the
/// configuration is loaded.
/// </summary>
public partial class ChapterConfig
{
    /// <summary>The stage whose wave is played, from 0: those beyond the end repeat the last ones.</summary>
    public int getWaveIndex(int currentWave)
    {
        if (currentWave < loopStart || loopStart <= max || loopMax <= loopStart)
            return currentWave;

        return loopStart + (currentWave - loopStart) % (loopMax - loopStart);
    }

    /// <summary>Whether the chapter has this stage. A trial has none after its last one.</summary>
    public bool HasWave(int currentWave)
    {
        var index = getWaveIndex(currentWave);
        if (wave.ContainsKey(index))
            return true;

        return index >= max && constantStage.Count > 0
            ? index < max + constantStage.Count
            : getReplaceStageConfig(index, index < max ? replaceStage : loopStage) != null;
    }

    /// <returns>Null only for a chapter without any wave.</returns>
    public ChapterWaveConfig? getWaveConfig(int currentWave, bool forceGenerate = false)
    {
        var index = getWaveIndex(currentWave);
        if (!wave.ContainsKey(index))
            reloadWave(index, forceGenerate);
        if (wave.GetValueOrDefault(index) is { } found)
            return found;

        Log.Error("未找到分镜：" + currentWave);
        return wave.GetValueOrDefault(0);
    }

    public FoeConfig? getFoeConfig(int stageIndex) => getWaveConfig(stageIndex)?.getFoeConfig();

    /// <param name="forceGenerate">Uses the templates, even where the last stages are configured one by one.</param>
    public void reloadWave(int currentWave, bool forceGenerate = false)
    {
        var constant = currentWave - max;
        if (constant >= 0 && constantStage.Count > 0 && !forceGenerate)
        {
            if (constant < constantStage.Count)
                wave[currentWave] = constantStage[constant].con;
        }
        else if (getReplaceStageConfig(currentWave, constant < 0 ? replaceStage : loopStage) is { } stageConfig)
        {
            replaceSceneByConfig(stageConfig, currentWave);
        }
        else
        {
            Log.Error("找不到stageConfig, currentWave: " + currentWave);
        }
    }

    public ChapterReplaceStageConfig? getReplaceStageConfig(int currentWave, List<ChapterReplaceStageConfig> list) =>
        list.Find(part => part.startWaveIndex <= currentWave && currentWave <= part.endWaveIndex);

    public void replaceSceneByConfig(ChapterReplaceStageConfig stageConfig, int currentWave)
    {
        var pattern = stageConfig.templateConfig!.stage;
        for (var i = stageConfig.startWaveIndex; i <= stageConfig.endWaveIndex; i++)
        {
            var slot = pattern[(i - stageConfig.startWaveIndex) % pattern.Count];
            if (!slot.isNotFound)
                wave[i] = slot.con;
        }

        // The foes' scenes come second, so that they replace a fight against the clock where both fill the same stage.
        Fill(stageConfig.timeLimitScene, timeLimitScene);
        Fill(stageConfig.foeScene, foeScene);

        void Fill(List<ChapterReplaceSceneConfig> parts, Dictionary<int, ChapterSceneConfig> scenes)
        {
            var counter = new ChapterStageCountObject { currentWave = currentWave, waveIndex = stageConfig.startWaveIndex };
            foreach (var part in parts)
            {
                if (!scenes.TryGetValue(part.scene, out var scene))
                {
                    Log.Error($"chapter {id}: scene {part.scene} not found");
                    continue;
                }

                if (part.wave > 0)
                    replaceSceneByWave(counter, scene, stageConfig, part.waveConfig, part.type);
                else if (part.group > 0)
                    replaceSceneByGroup(counter, scene, stageConfig, part.groupConfig, part.type);
                counter.waveIndex += scene.count;
            }
        }
    }

    public void replaceSceneByWave(
        ChapterStageCountObject stageCountObj, ChapterSceneConfig scene, ChapterReplaceStageConfig stageConfig, ChapterWaveConfig? newWave,
        string? newWaveType) =>
        FillScene(stageCountObj, scene, stageConfig, newWave, newWaveType);

    public void replaceSceneByGroup(
        ChapterStageCountObject stageCountObj, ChapterSceneConfig scene, ChapterReplaceStageConfig stageConfig, ChapterGroupConfig? newGroup,
        string? newGroupType) =>
        FillScene(stageCountObj, scene, stageConfig, newGroup, newGroupType);

    /// <param name="newcomer">The new wave; or the new group, for waves with an open place among their groups.</param>
    /// <param name="type">The newcomer's pool. Null stands for the pool that contains it.</param>
    private void FillScene(
        ChapterStageCountObject counter, ChapterSceneConfig scene, ChapterReplaceStageConfig part, NSConfigObject? newcomer, string? type)
    {
        if (newcomer == null)
            return;

        var isWave = newcomer is ChapterWaveConfig;
        var pools = scene.stagePoolConfig?.list ?? [];
        var own = pools.Find(IsOwn);
        var other = pools.Find(pool => !IsOwn(pool));

        foreach (var position in scene.pos.newFoe)
            Put(position, () => newcomer);
        Draw(scene.pos.major, own, withNewcomer: false);
        Draw(scene.pos.minor, other, withNewcomer: true);

        IEnumerable<PoolEntryConfig> EntriesOf(ChapterStagePoolConfig pool) => isWave ? pool.wave : pool.group;

        bool IsOwn(ChapterStagePoolConfig pool) =>
            type != null ? pool.type == type : EntriesOf(pool).Any(entry => entry.id == newcomer.id);

        void Draw(List<int> positions, ChapterStagePoolConfig? pool, bool withNewcomer)
        {
            var candidates = pool == null
                ? []
                : EntriesOf(pool).Where(entry => entry.unlockWave <= counter.displayWave && entry.Config != null).ToList();
            var bag = candidates.FindAll(entry => withNewcomer || entry.Config!.id != newcomer.id);
            foreach (var position in positions)
            {
                Put(position, () =>
                {
                    if (bag.Count == 0)
                        bag.AddRange(candidates);
                    return bag.getRandomOneByRemove()?.Config;
                });
            }
        }

        void Put(int position, Func<NSConfigObject?> next)
        {
            var pattern = part.templateConfig!.stage;
            var slot = pattern[(position - 1) % pattern.Count];
            var isOpen = isWave ? slot.id == ChapterWaveConfig.Open : slot.con is { isNotFound: true };
            if (!isOpen)
                Log.Error("模板对应位置找不到待替换关卡, pos: " + position);
            else if (next() is { } config)
                wave[counter.waveIndex + position - 1] = config as ChapterWaveConfig ?? WithGroup(slot.con!, (ChapterGroupConfig)config);
        }
    }

    private static ChapterWaveConfig WithGroup(ChapterWaveConfig pattern, ChapterGroupConfig group)
    {
        var filled = new ChapterWaveConfig();
        filled.copyConfig(pattern, group);
        return filled;
    }
}
