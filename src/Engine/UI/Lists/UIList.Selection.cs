/*
 * Keeps the selection of a list and changes it on a click, before ItemClicked is raised. Without
 * virtual rows the buttons themselves hold the state, and the getter searches them. A virtual list
 * reads selectedRow instead, because a row out of view has no button; ShowRow passes it on when
 * the row appears.
 */
namespace Engine.UI;

public partial class UIList
{
    private int selectedRow = -1;

    public Selection Selection { get; set; }

    /// <summary>The selected row, the first of several; -1 for none. Setting it selects that row alone.</summary>
    public int SelectedIndex
    {
        get
        {
            if (IsVirtual)
                return selectedRow;

            for (var i = 0; i < ChildCount; i++)
            {
                if (GetChildAt(i) is Button { Selected: true })
                    return i;
            }

            return -1;
        }
        set
        {
            // A value out of range becomes -1, which matches no row, so the loop deselects every
            // button.
            selectedRow = value >= 0 && value < ItemCount ? value : -1;
            for (var i = 0; i < ChildCount; i++)
            {
                if (GetChildAt(i) is Button button)
                    button.Selected = (IsVirtual ? shownRows[i] : i) == selectedRow;
            }
        }
    }

    private void Select(UIObject item)
    {
        var row = IndexOf(item);
        switch (Selection)
        {
            case Selection.Single:
                SelectedIndex = row;
                break;

            case Selection.Multiple when item is Button { Mode: ButtonMode.Check, TogglesOnClick: true }:
                break; // it has turned itself

            case Selection.Multiple when item is Button button:
                button.Selected = !button.Selected;
                break;
        }
    }
}
