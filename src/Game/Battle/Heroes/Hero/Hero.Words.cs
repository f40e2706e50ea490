using EducationUI;

namespace Game.Battle;

/// <summary>The texts over the hero's head: his lines, and the name of another player's hero.</summary>
public partial class Hero
{
    /// <summary>Shows the hero's lines; null for all but the player's own hero.</summary>
    public HeroDialogueObj? dialogueObj { get; private set; }

    /// <summary>
    /// The name of another player's hero. Whoever adds that hero sets it; the hero returns it to the main screen's pool.
    /// </summary>
    public UnitNameNode? nameNode { get; set; }

    /// <summary>His copies often stand where he does, and theirs would look like his.</summary>
    public override bool IsMute => !isNormal;

    /// <param name="callback">Called when the line is over; at once if the hero cannot speak.</param>
    public void startDialogue(string text, float delay = 0, Action? callback = null)
    {
        if (dialogueObj != null)
            dialogueObj.startDialogue(text, delay, callback);
        else
            callback?.Invoke();
    }

    private void startDialogueObj()
    {
        dialogueObj = isNormal ? new HeroDialogueObj { hero = this, mainNode = mainNode } : null;
        dialogueObj?.start();
    }

    private void stopDialogueObj()
    {
        dialogueObj?.stop();
        dialogueObj = null;
    }

    private void updateName()
    {
        if (nameNode?.Parent is { } layer)
            nameNode.Position = getHeadXY(layer, new Vector2(0, getHeadHeight(HeadUIOrder.Health)));
    }

    private void stopName()
    {
        if (nameNode != null)
            mainNode.pushUnitNameNode(nameNode);
        nameNode = null;
    }
}
