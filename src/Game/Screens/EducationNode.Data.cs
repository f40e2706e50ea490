using Game.Battle.Stages;
using Game.State;

namespace EducationUI;

/// <summary>The state hub begins and ends with the main screen.</summary>
// TODO: state hub - its life cycle
public partial class EducationNode
{
    private void startData() => mainData = new EducationData
    {
        chapterData = ChapterDataHandler.Instance.dataRoot?.getChapterData(1) as ChapterData,
    };

    private void startDataOver() { }

    private void stopData() { }
}
