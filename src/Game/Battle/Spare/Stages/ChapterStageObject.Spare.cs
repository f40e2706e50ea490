namespace Game.Battle;

partial class ChapterStageObject
{
    /// <summary>Starts the current wave from its beginning.</summary>
    public void resetWave() => changeWave(currentWave);
}
