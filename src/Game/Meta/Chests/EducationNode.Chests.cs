namespace EducationUI;

/// <summary>A chest opens over the darkened screen. Meanwhile the player can touch nothing.</summary>
public partial class EducationNode
{
    /// <summary>Something that was bought is being shown; windows wait, and so does the back key.</summary>
    public bool inStoreAni { get; private set; }

    public bool inAni => inStoreAni;

    public void playChestOpenAni(ChestConfig chestConfig, Action? callBack) => OpenChest(chestConfig, _ => 1, 0, callBack);

    /// <summary>Waits until it is wide open, and leaves it there for a second while the first things come out.</summary>
    public void playTenChestOpenAni(ChestConfig chestConfig, SimpleRewardListConfig reward, Action? callback) =>
        OpenChest(chestConfig, opening => opening + 0.2f, 1, callback);

    /// <param name="wait">Seconds until it goes on, by those that the lid takes.</param>
    private void OpenChest(ChestConfig chest, Func<float, float> wait, float staysFor, Action? goOn)
    {
        if (chest.category is not { spineName.Length: > 0 } looks)
        {
            goOn?.Invoke();
            return;
        }

        var root = UIRoot.Instance;
        var mask = new Graph { Alpha = 0.8f, Position = root.Size / -4 };
        mask.DrawRect(root.Width * 1.5f, root.Height * 1.5f, 0, Color.Black, Color.Black);
        root.AddChild(mask);
        Touchable = false;
        GameSoundManager.playSFX("ChestOpen");
        var figure = UIEffect.Show(looks.spineName, root, root.Size * new Vector2(0.5f, 0.6f));
        var seconds = wait(figure?.setAnimation(looks.aniName ?? "", false) ?? 0);

        // Both clear themselves away, also when the main screen has gone meanwhile.
        UIAction.createSequence(mask).Wait(seconds).Append(UITweenConvert.fadeTo(mask, 0, 0.5f)).Call(UIAction.removeCallBack(mask));
        if (figure?.graph is { } graph)
            UIAction.runRemoveAction(graph, seconds + staysFor);
        UIAction.runDelayAction(this, seconds, () =>
        {
            Touchable = true;
            goOn?.Invoke();
        });
    }
}
