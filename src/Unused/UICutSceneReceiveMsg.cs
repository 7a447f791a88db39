using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Unused;

/// <summary>Worn by an actor or a camera of a cut-scene: what the scene's events may ask of the game.</summary>
public class UICutSceneReceiveMsg : Component
{
    /// <summary>Shows or hides the banner of the race.</summary>
    public void setEnableTournamentInfo(bool toggle) => GameMsgHelper.post(new SetEnableTournamentInfo(toggle));

    /// <summary>The horse on this object moves as a row of the animation table says; nothing without a horse.</summary>
    public void SetAnimationNumber(int ani)
    {
        if (GameTableHelper.instance.getRow<HorseAnimationRow>(eTable.HorseAnimation, ani) is { } row)
            SetAnimation(row.clipName);
    }

    /// <inheritdoc cref="SetAnimationNumber"/>
    public void SetAnimation(string ani) => GetComponent<FarmHorseModel>()?.setAnimation(ani, false);
}
