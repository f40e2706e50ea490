/*
 * Keeps the item texts, their optional values and one selected index, and shows the selected text
 * as the title. A click hides the popup if it is on the root, or else calls Open, which creates it
 * on first use and refills its list through Fill. A click on an item comes back to Choose, which
 * hides the popup, selects the item and raises Changed.
 */
namespace Engine.UI;

/// <summary>A choice from a list that drops down.</summary>
public class ComboBox : Captioned
{
    private string[] items = [];
    private string popupUrl = "";
    private UIComponent? popup;
    private UIEvent? changed;
    /// <summary>
    /// Index into items, or -1 for no selection; the setters keep it in that range.
    /// </summary>
    private int selectedIndex = -1;

    /// <summary>The texts that the player sees.</summary>
    public string[] Items
    {
        get => items;
        set
        {
            // The selection stays with the position, not the text: at index 2, three new items
            // show the third one, while two new items reset the index to -1 and empty the title.
            items = value;
            if (selectedIndex >= items.Length)
                selectedIndex = -1;
            Text = selectedIndex >= 0 ? items[selectedIndex] : "";
        }
    }

    /// <summary>The value of each item; an item without one stands for itself.</summary>
    public string[] Values { get; set; } = [];

    public int SelectedIndex
    {
        get => selectedIndex;
        set
        {
            selectedIndex = value >= 0 && value < items.Length ? value : -1;
            Text = selectedIndex >= 0 ? items[selectedIndex] : "";
        }
    }

    public string? Value
    {
        get => selectedIndex < 0 ? null : ValueAt(selectedIndex);
        set
        {
            // The first match wins if values repeat; a value that no item has clears the
            // selection.
            for (var i = 0; i < items.Length; i++)
            {
                if (ValueAt(i) != value)
                    continue;

                SelectedIndex = i;
                return;
            }

            SelectedIndex = -1;
        }
    }

    /// <summary>The drop-down list; null until it was opened once.</summary>
    public UIList? List { get; private set; }

    /// <summary>Raised when the player chooses another item, not when code does.</summary>
    public UIEvent Changed => changed ??= new UIEvent(this, nameof(Changed));

    /// <summary>Called when the list has been filled with a button for each item, named after its value.</summary>
    protected virtual void OnListFilled()
    {
    }

    internal override bool TrySet(Layouts.LayoutProperty property, in Layouts.LayoutValue value)
    {
        if (property != Layouts.LayoutProperty.Popup)
            return base.TrySet(property, value);

        popupUrl = value.Text ?? "";
        return true;
    }

    internal override void TakeClick(EventContext click)
    {
        click.HasSounded = true;
        UIDefaults.Play(UIDefaults.ButtonSound, 1);
        if (popup is { OnRoot: true })
            UIRoot.Instance.HidePopup();
        else
            Open();
    }

    private protected override void DisposeContent()
    {
        popup?.Dispose();
        changed?.Clear();
        base.DisposeContent();
    }

    /// <summary>
    /// Values may be shorter than the items: with one value and three items, index 1 gives
    /// items[1].
    /// </summary>
    private string ValueAt(int index) => index < Values.Length ? Values[index] : items[index];

    private void Open()
    {
        // Kept for later openings; if creation gave nothing, the next click tries again.
        popup ??= UIPackages.Create(popupUrl) as UIComponent;
        List = popup?.GetChild<UIList>("list");
        if (popup == null || List == null)
        {
            Log.WarnOnce($"popup {Url}", $"{this} has no popup '{popupUrl}' with a list in it");
            return;
        }

        // Set before the count, so that a fill started by the count already finds it.
        List.RenderItem = Fill;
        List.ItemCount = items.Length;
        List.ItemClicked.Set(Choose);
        if (List.Place is { Horizontal.HasSize: false } or { Vertical.HasSize: false })
            List.ResizeToFit();
        OnListFilled();
        UIRoot.Instance.ShowPopup(popup, this);
    }

    private void Fill(int index, UIObject item)
    {
        item.Name = ValueAt(index);
        item.Text = items[index];
        // Written for unselected items too, so that a reused button loses an earlier mark.
        if (item is Button button)
            button.Selected = index == selectedIndex;
    }

    private void Choose(EventContext choice)
    {
        var index = choice.Data is UIObject item && List != null ? List.GetChildIndex(item) : -1;
        UIRoot.Instance.HidePopup();
        // Choosing the current item again only closes the popup.
        if (index < 0 || index == selectedIndex)
            return;

        SelectedIndex = index;
        changed?.Raise();
    }
}
