/*
 * Keeps the receivers' ids in nameList and redraws a row with a delete button for each when
 * addName or a deletion changes it. OnCreated wires the add panel, whose callback is addName, and
 * the switch for all players, which changes only the height.
 */
namespace MailUI;

/// <summary>The receivers of a new mail: everybody, or a list of players.</summary>
public partial class MailSetRecieverNode
{
    /// <summary>Players' ids, each once.</summary>
    public List<string> nameList { get; } = [];

    public bool selectedAllPlayer => allPlayer.SelectedIndex == 1;

    public void addName(IEnumerable<string> l)
    {
        // Except drops ids already listed and repeats within l: with "a" listed, "a", "b", "b"
        // adds one "b".
        nameList.AddRange([.. l.Except(nameList)]);
        reloadList();
    }

    public void reloadList()
    {
        list.Fill(nameList, (MailSetPlayerCellNode row, string player) =>
        {
            row.title.Text = player;
            row.Scope.On(row.deleteBtn.Clicked, () =>
            {
                nameList.Remove(player);
                reloadList();
            });
        });
        reloadHeight();
    }

    public void reloadHeight()
    {
        list.ResizeToFit();
        // Choosing everybody shrinks the node to the switch but keeps nameList, so switching back
        // shows the same ids.
        Height = selectedAllPlayer ? allPlayerBtn.Height : list.Y + list.Height;
    }

    protected override void OnCreated()
    {
        addBtn.Clicked.Add(() => MailSetPlayerAddNode.Show(addBtn, addName));
        allPlayer.Changed.Add(reloadHeight);
        reloadList();
    }
}
