/*
 * Shows one title of the list and keeps its marks up to date. reload binds the cell to a title and
 * to the events that can change a mark; ShowMarks then works out all three anew.
 */
using EducationUI;

namespace TitleUI;

/// <summary>A title in the list, marked if it is locked, temporary or worn.</summary>
public partial class TitleSettingCellNode
{
    private PlayerData player = null!;

    public PlayerTitleData titleData { get; private set; } = null!;

    public void reload(EducationNode educationNode, PlayerTitleData titleData)
    {
        Scope.Renew(educationNode);
        (player, this.titleData) = (educationNode.mainData.playerData, titleData);
        Scope.Listen(educationNode.mainData, it =>
        {
            it.changeTitleEvent += ShowMarks;
            it.titleUnlockChangeEvent += _ => ShowMarks();
        });
        // A temporary title that becomes permanent was already unlocked, so only this event tells
        // the cell to drop the temporary mark.
        Scope.Listen(titleData, it => it.eternalChangeEvent += _ => ShowMarks());
        node.reloadTitle(titleData);
        ShowMarks();
    }

    private void ShowMarks()
    {
        isLocked.SelectedIndex = titleData.unlocked ? 0 : 1;
        isCurrent.SelectedIndex = titleData == player.curTitle ? 1 : 0;
        isTemp.SelectedIndex = titleData.IsTimed ? 1 : 0;
    }
}
