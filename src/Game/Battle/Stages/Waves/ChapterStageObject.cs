/*
 * Holds the wave of the current stage and passes start, update and stop on to it. initialize has
 * to come first, as it supplies the chapter data and the callbacks that each new wave is given.
 * changeWave looks up the settings by index, and changeWaveConfig swaps the waves: the old one is
 * stopped, then the new one is started and reset.
 */
namespace Game.Battle;

/// <summary>Brings the foes of a run, one wave for each stage.</summary>
public sealed partial class ChapterStageObject : EducationObject
{
    private ISimpleChapterData _chapterData = null!;
    private ChapterConfig? _chapterConfig;
    private Func<FoeIns, Foe?>? _createFoeAction;
    private Action? _finishAction;

    /// <summary>Null before the first stage.</summary>
    public ChapterWaveObject? currentWaveObj { get; private set; }

    /// <summary>Index of the current wave, from 0.</summary>
    public int currentWave { get; set; }

    public int totalFoeCount => currentWaveObj?.totalCount ?? 0;

    /// <summary>The last of the configured stages is reached.</summary>
    public bool reachMaxStage => currentWave >= (_chapterConfig?.stage.Count ?? 0) - 1;

    /// <param name="finishAction">Called when all foes of a wave have come.</param>
    public void initialize(ISimpleChapterData chapterData, Func<FoeIns, Foe?> createFoeAction, Action finishAction)
    {
        _chapterData = chapterData;
        // Null for chapter data of another kind; changeWave then only stops the current wave.
        _chapterConfig = chapterData.con as ChapterConfig;
        _createFoeAction = createFoeAction;
        _finishAction = finishAction;
    }

    public override void start()
    {
        if (currentWaveObj == null)
            return;

        currentWaveObj.mainNode = mainNode;
        currentWaveObj.start();
    }

    public override void update(float dt) => currentWaveObj?.update(dt);

    public override void stop()
    {
        currentWaveObj?.stop();
        currentWaveObj = null;
    }

    public void changeWave(int targetWave)
    {
        currentWave = Math.Max(targetWave, 0);
        changeWaveConfig(_chapterConfig?.getWaveConfig(currentWave));
    }

    public void changeWaveConfig(ChapterWaveConfig? waveConfig)
    {
        // Comes before the null check, so that a stage without settings leaves no old wave
        // running.
        stop();
        if (waveConfig == null)
            return;

        var isMain = _chapterData.chapterMode == ChapterMode.Normal;
        // In normal mode the wave gets the stage number from 1, so index 4 gives 5. In other modes
        // it gets the chapter's id, and the additional timeline is asked for even without a boss.
        currentWaveObj = new ChapterWaveObject(
            waveConfig, isMain ? currentWave + 1 : _chapterConfig!.id, extraTimeline: !isMain || waveConfig.isBoss)
        {
            mainNode = mainNode,
            createFoeAction = _createFoeAction,
            finishAction = _finishAction,
        };
        currentWaveObj.start();
        currentWaveObj.reset(currentWave);
    }
}
