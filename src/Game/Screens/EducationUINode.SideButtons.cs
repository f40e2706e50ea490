using Game.Screens;

namespace EducationUI;

public partial class EducationUINode
{
    public void startSideBtn()
    {
        leftSideList.reload(mainNode!, EducationSideBtnListNodeType.Left);
        rightSideList.reload(mainNode!, EducationSideBtnListNodeType.Right);
    }
}
