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

    public ChapterWaveConfig? getLastWaveConfig() => getWaveConfig(max - 1);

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
        ChapterStageCountObject stageCountObj,
        ChapterSceneConfig scene,
        ChapterReplaceStageConfig stageConfig,
        ChapterWaveConfig? newWave,
        string? newWaveType)
    {
        if (newWave == null)
            return;

        FillScene(
            stageCountObj,
            scene,
            stageConfig,
            newWave,
            newWaveType,
            static pool => pool.wave,
            static entry => entry.waveConfig,
            static slot => slot.id == ChapterWaveConfig.Open,
            static (_, drawn) => drawn);
    }

    public void replaceSceneByGroup(
        ChapterStageCountObject stageCountObj,
        ChapterSceneConfig scene,
        ChapterReplaceStageConfig stageConfig,
        ChapterGroupConfig? newGroup,
        string? newGroupType)
    {
        if (newGroup == null)
            return;

        FillScene(
            stageCountObj,
            scene,
            stageConfig,
            newGroup,
            newGroupType,
            static pool => pool.group,
            static entry => entry.groupConfig,
            static slot => slot.con is { isNotFound: true },
            static (slot, drawn) =>
            {
                var filled = new ChapterWaveConfig();
                filled.copyConfig(slot.con!, drawn);
                return filled;
            });
    }

    /// <typeparam name="E">An entry of a pool.</typeparam>
    /// <typeparam name="T">What it stands for, a wave or a group.</typeparam>
    private void FillScene<E, T>(
        ChapterStageCountObject counter,
        ChapterSceneConfig scene,
        ChapterReplaceStageConfig part,
        T newcomer,
        string? type,
        Func<ChapterStagePoolConfig, List<E>> entriesOf,
        Func<E, T?> configOf,
        Func<ChapterStageConfig, bool> isOpen,
        Func<ChapterStageConfig, T, ChapterWaveConfig> waveOf)
        where E : PoolEntryConfig
        where T : NSConfigObject
    {
        var pools = scene.stagePoolConfig?.list ?? [];
        var own = pools.Find(IsOwn);
        var other = pools.Find(pool => !IsOwn(pool));

        foreach (var position in scene.pos.newFoe)
            Put(position, () => newcomer);
        Draw(scene.pos.major, own, withNewcomer: false);
        Draw(scene.pos.minor, other, withNewcomer: true);

        bool IsOwn(ChapterStagePoolConfig pool) =>
            type != null ? pool.type == type : entriesOf(pool).Exists(entry => entry.id == newcomer.id);

        void Draw(List<int> positions, ChapterStagePoolConfig? pool, bool withNewcomer)
        {
            var candidates = pool == null
                ? []
                : entriesOf(pool).FindAll(entry => entry.unlockWave <= counter.displayWave && configOf(entry) != null);
            var bag = candidates.FindAll(entry => withNewcomer || configOf(entry)!.id != newcomer.id);
            foreach (var position in positions)
            {
                Put(position, () =>
                {
                    if (bag.Count == 0)
                        bag.AddRange(candidates);
                    return bag.getRandomOneByRemove() is { } drawn ? configOf(drawn) : null;
                });
            }
        }

        void Put(int position, Func<T?> next)
        {
            var pattern = part.templateConfig!.stage;
            var slot = pattern[(position - 1) % pattern.Count];
            if (!isOpen(slot))
                Log.Error("模板对应位置找不到待替换关卡, pos: " + position);
            else if (next() is { } config)
                wave[counter.waveIndex + position - 1] = waveOf(slot, config);
        }
    }
}
