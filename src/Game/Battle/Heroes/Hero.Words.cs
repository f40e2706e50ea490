using EducationUI;

namespace Game.Battle;

/// <summary>What stands over his head: what he says, and the name of another player's hero.</summary>
public partial class Hero
{
    /// <summary>Only the player's own hero speaks.</summary>
    public HeroDialogueObj? dialogueObj { get; private set; }

    /// <summary>Whoever brings another player's hero lends him one from the main screen; he gives it back himself.</summary>
    public UnitNameNode? nameNode { get; set; }

    /// <param name="callback">When he has said it; at once if he cannot speak.</param>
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
