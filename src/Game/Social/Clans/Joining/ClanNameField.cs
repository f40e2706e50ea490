namespace ClanUI;

/// <summary>A field whose text a tap anywhere on it offers to be typed over.</summary>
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
