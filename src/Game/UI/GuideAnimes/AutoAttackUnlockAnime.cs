namespace Game.UI;

/// <summary>Announces that the automatic attack is unlocked.</summary>
public sealed class AutoAttackUnlockAnime : GuideAnime
{
    private const float EffectScale = 2;

    public override void start()
    {
        var button = educationNode.battleUINode.autoAttackNode;
        button.unlockAni.SetHook("unlock", () => Flash(button, "eft_book_17", EffectScale));
        button.unlockAni.Play(animeComplete);
        Toast.Show("自动攻击已解锁");
    }

    /// <summary>Plays an effect once in the middle of an element.</summary>
    internal static void Flash(UIComponent on, string figure, float scale = 1) => UIEffect.Play(figure, on, on.Size / 2, scale);
}
