namespace ClanUI;

/// <summary>An input field. A tap anywhere on it selects the text for replacement.</summary>
public abstract class ClanNameField : Button
{
    protected override void OnCreated() => Clicked.Add(() =>
    {
        var input = GetChild<TextInput>("userNameLabel")!;
        input.Focus();
        input.SelectAll();
    });
}

public partial class ClanSearchNameNode : ClanNameField;

public partial class ClanCreateNameNode : ClanNameField;
