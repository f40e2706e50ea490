namespace EducationUI;

/// <summary>The opening animation of chests, over a darkened screen. Touches are blocked meanwhile.</summary>
public partial class EducationNode
{
    /// <summary>Seconds in which the screen darkens and the chest fades.</summary>
    private const float SoftStep = 0.1f;

    /// <summary>Whether a purchase is being shown. Windows and the back key wait for its end.</summary>
    public bool inStoreAni { get; private set; }

    public bool inAni => inStoreAni;

    public void playChestOpenAni(ChestConfig chestConfig, Action? callBack) => OpenChest(chestConfig, _ => 1, 0, callBack);

    /// <summary>Continues when the chest is fully open. The chest stays for another second while rewards appear.</summary>
    public void playTenChestOpenAni(ChestConfig chestConfig, SimpleRewardListConfig reward, Action? callback) =>
        OpenChest(chestConfig, opening => opening + 0.2f, 1, callback);

    /// <param name="wait">Converts the seconds that the lid takes into the seconds until <paramref name="goOn"/> runs.</param>
    private void OpenChest(ChestConfig chest, Func<float, float> wait, float staysFor, Action? goOn)
    {
        if (chest.category is not { spineName.Length: > 0 } looks)
        {
            goOn?.Invoke();
            return;
        }

        var root = UIRoot.Instance;
        var mask = new Graph { Alpha = 0, Position = root.Size / -4 };
        mask.DrawRect(root.Width * 1.5f, root.Height * 1.5f, 0, Color.Black, Color.Black);
        root.AddChild(mask);
        Touchable = false;
        GameSoundManager.playSFX("ChestOpen");
        var figure = UIEffect.Show(looks.spineName, root, root.Size * new Vector2(0.5f, 0.6f));
        var seconds = wait(figure?.setAnimation(looks.aniName ?? "", false) ?? 0);

        // Both remove themselves, even if the main screen has been disposed meanwhile.
        UIAction.createSequence(mask).Append(UITweenConvert.fadeTo(mask, 0.8f, SoftStep)).Wait(seconds - SoftStep)
            .Append(UITweenConvert.fadeTo(mask, 0, 0.5f)).Call(UIAction.removeCallBack(mask));
        if (figure?.graph is { } graph)
            UIAction.createSequence(graph).Wait(seconds + staysFor - SoftStep)
                .Append(UITweenConvert.fadeTo(graph, 0, SoftStep)).Call(UIAction.removeCallBack(graph));
        UIAction.runDelayAction(this, seconds, () =>
        {
            Touchable = true;
            goOn?.Invoke();
        });
    }
}
