/*
 * Narrows chapterData to TrialData; other kinds of data read as null.
 */
namespace Game.Battle;

partial class TrialStageObject
{
    public new TrialData? chapterData
    {
        get => base.chapterData as TrialData;
        set => base.chapterData = value!;
    }
}
