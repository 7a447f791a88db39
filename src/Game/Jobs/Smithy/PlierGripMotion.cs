/*
 * Copies the animator's grip state into PlierModel.isGripping, which keeps the pliers busy until
 * that state is left.
 */
namespace Fernhoof.Jobs;

/// <summary>Keeps the model informed of its grip.</summary>
public class PlierGripMotion : Component
{
    protected override void OnWake()
    {
        // Needs both components on the same object; otherwise it does not subscribe.
        if (GetComponent<StateAnimator>() is not { } animator || GetComponent<PlierModel>() is not { } model)
            return;

        animator.StateEntered += state => setGripping(model, state, true);
        animator.StateLeft += state => setGripping(model, state, false);
    }

    private static void setGripping(PlierModel model, string state, bool isGripping)
    {
        if (state == nameof(PlierModel.eMotion.grip))
            model.isGripping = isGripping;
    }
}
