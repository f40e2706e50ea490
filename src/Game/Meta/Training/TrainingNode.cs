using EducationUI;

namespace TrainingUI;

/// <summary>The list of what can be trained.</summary>
public partial class TrainingNode
{
    public List<TrainingData> dataList { get; private set; } = [];

    public void reload(EducationNode educationNode)
    {
        dataList = educationNode.mainData.trainingDataRoot.dataList.FindAll(static training => !training.config.hide);
        trainingList.Fill(dataList, (TrainingCellNode cell, TrainingData training) => cell.reload(educationNode, training));
    }

    public TrainingCellNode Cell(int index) => (TrainingCellNode)trainingList.GetItem(index)!;

    public void cancelLongPress()
    {
        for (var i = 0; i < dataList.Count; i++)
            Cell(i).cancelLongPress();
    }
}
