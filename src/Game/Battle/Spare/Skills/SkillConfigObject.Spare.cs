/*
 * Tells whether each optional rule is configured, testing only for null and not for content.
 */
namespace Game.Battle;

partial class SkillConfigObject
{
    public bool canInterruptExist => canInterrupt != null;

    public bool canPauseExist => canPause != null;

    public bool canPreventByExist => canPreventBy != null;
}
