namespace EducationUI;

/// <summary>The opening animation of chests, over a darkened screen. Touches are blocked meanwhile.</summary>
public partial class EducationNode
{
    /// <summary>Seconds in which the screen darkens.</summary>
    private const float SoftStep = 0.1f;

    /// <summary>The chest fades while the window with its contents grows in front of it, so that the screen is never empty.</summary>
    private const float ChestFade = 0.3f;

    /// <summary>The chest falls from above. Its sound begins with the knock on the ground, and the chord falls on the lid.</summary>
    private const float Landing = 0.22f;

    /// <summary>Whether a purchase is being booked or its chest opens. Windows and the back key wait for the end.</summary>
    public bool inStoreAni => mainData is { isBooking: true } || !Touchable;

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
        var sound = chest.quality >= EquipmentQuality.Q4 ? "ChestOpenGold" : "ChestOpen";
        UIAction.runDelayAction(mask, Landing, () => GameSoundManager.playSFX(sound));
        var figure = UIEffect.Show(looks.spineName, root, root.Size * new Vector2(0.5f, 0.6f));
        var seconds = wait(figure?.setAnimation(looks.aniName ?? "", false) ?? 0);

        // Both remove themselves, even if the main screen has been disposed meanwhile.
        UIAction.createSequence(mask).Append(UITweenConvert.fadeTo(mask, 0.8f, SoftStep)).Wait(seconds - SoftStep)
            .Append(UITweenConvert.fadeTo(mask, 0, 0.5f)).Call(UIAction.removeCallBack(mask));
        if (figure?.graph is { } graph)
            UIAction.createSequence(graph).Wait(seconds + staysFor)
                .Append(UITweenConvert.fadeTo(graph, 0, ChestFade)).Call(UIAction.removeCallBack(graph));
        Touchable = false;
        UIAction.runDelayAction(this, seconds, () =>
        {
            Touchable = true;
            goOn?.Invoke();
        });
    }
}
