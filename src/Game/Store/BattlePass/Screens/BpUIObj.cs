/*
 * Joins a tab button to a page built on demand: select creates, attaches and loads the page once,
 * then focuses and shows it, while unSelect only unfocuses and hides it. The owner must assign
 * tabBtn before either call. The first unSelect must follow a select, because it uses the page
 * without checking that it exists.
 */
using BattlePassUI;
using EducationUI;

namespace Game.Store;

/// <summary>A tab of the pass window. Its page is created when it is first selected, and kept.</summary>
/// <param name="name">A source sentence.</param>
public sealed class BpUIObj(string eduModule, string redPointKey, string name, Func<UIComponent> createNode)
{
    public string eduModule { get; } = eduModule;

    public string redPointKey { get; } = redPointKey;

    public string name { get; } = name;

    public ButtonUI.SubTabBtn6 tabBtn { get; set; } = null!;

    public IBPNode? contentNode { get; private set; }

    public void select(EducationNode educationNode, UIComponent holder)
    {
        if (contentNode == null)
        {
            var page = createNode();
            holder.AddChild(page);
            // The factory promises only a UIComponent, so a page that doesn't implement IBPNode
            // fails here, after it was added to the holder.
            contentNode = (IBPNode)page;
            contentNode.reload(educationNode, eduModule);
        }

        contentNode.getFocus();
        Show(true);
    }

    public void unSelect()
    {
        contentNode!.removeFocus();
        Show(false);
    }

    private void Show(bool isChosen) =>
        (((UIObject)contentNode!).Visible, tabBtn.isSelected.SelectedIndex) = (isChosen, isChosen ? 1 : 0);
}
